import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { text, useRouteParams } from '@/app/shell/route-params';
import { NavigationService, useFocus } from '@/platform/navigation';
import { getChangeTicketPriceCalendar } from '@/services/flight/changes';
import { ignoreRequestError } from '@/services/ignore-request-error';
import type { FlightOrder, OrderJourney, OrderPassenger } from '@/services/types/flight/orders';
import type { FlightBrand, FlightJourney, PriceCalendarDay } from '@/services/types/flight/search';
import { FORMAT } from '@/utils/constants/formats';
import { createStore } from '@/utils/create-store';

/** The flight that people change to, with the fare that they chose laid over it. */
type ChangedOrder = FlightJourney & FlightBrand & Pick<Partial<OrderJourney>, 'flightId'>;

/** The change of a flight on its way from the application to its confirmation. */
export const useRescheduleStore = createStore({
  order: {} as FlightOrder,
  /** The new day, "yyyy-MM-dd". */
  selectedTime: '',
  changedOrder: {} as ChangedOrder,
  /** Who moves. */
  selectedPassengers: [] as OrderPassenger[],
  /** The chosen fare alone. */
  extraInfo: {} as FlightBrand,
  /** The flight that was tapped in the list. */
  flightInfo: {} as FlightJourney,
  /** Of the list that it was in. */
  shoppingKey: undefined as string | undefined,
  /** What moving these people costs on each day. */
  priceCalender: [] as PriceCalendarDay[],
});

/** For whom a change is, as every request about it says. */
export const toChange = (order: FlightOrder, passengers: OrderPassenger[]) => ({
  orderNo: order.itemInfo?.orderNo,
  passengerIds: passengers.flatMap(({ passengerInfo }) => passengerInfo.passengerId ?? []),
  passive: false,
});

/** The flight that is left, for another day. */
export const toFlight = ({ orgAirport, dstAirport, flightId }: OrderJourney, depDate: string) => ({
  org: orgAirport.cityCode,
  dst: dstAirport.cityCode,
  depDate,
  orgIsAirport: false as const,
  dstIsAirport: false as const,
  flightId,
});

const DAYS_AHEAD = 90;
let latest: object | undefined;

interface CalendarRequest extends ReturnType<typeof toChange> {
  flight: OrderJourney;
}

/** Asks for the prices of the next days. Only the latest question counts, and only while its order is changed. */
export function updatePriceCalendar({ flight, ...change }: CalendarRequest) {
  const { order } = useRescheduleStore.getState();
  const today = new Date();
  const question = {
    ...change,
    startDate: format(today, FORMAT.dDate),
    endDate: format(addDays(today, DAYS_AHEAD), FORMAT.dDate),
    flight: toFlight(flight, flight.departTime),
  };
  latest = question;
  getChangeTicketPriceCalendar(question)
    .then(({ resultData = [] }) => {
      const store = useRescheduleStore.getState();
      if (latest === question && store.order === order) store.setPriceCalender(resultData);
    })
    .catch(ignoreRequestError);
}

/** The screens of a change, which is gone once it was submitted. */
export const RESCHEDULE_SCREENS = [
  'RequestReschedule',
  'RequestRescheduleFlightList',
  'RequestRescheduleFlightDetail',
  'RequestReschedulePreOrder',
] as const;

/** The change that the application has begun. A reload forgets it: then people begin again. */
export function useChange() {
  const part = useRouteParams({ orderNo: text, itemId: text });
  const change = useRescheduleStore();
  const [journey] = change.order.goJourneys ?? [];
  useFocus(() => {
    if (journey) return;
    if (part.orderNo) NavigationService.returnTo('RequestReschedule', part);
    else NavigationService.returnTo('TicketRefundsHome');
  });
  return journey && { ...change, journey, part };
}
