import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { handedOver, needed, text, useRouteParams } from '@/app/shell/route-params';
import { chinaDate } from '@/platform/china-time';
import { getChangeTicketPriceCalendar } from '@/services/flight/changes';
import type { FlightOrder, OrderJourney, OrderPassenger } from '@/services/types/flight/orders';
import type { FlightBrand, FlightJourney, PriceCalendarDay } from '@/services/types/flight/search';
import { FORMAT } from '@/utils/constants/formats';

export type NewFlight = FlightJourney & Pick<Partial<OrderJourney>, 'flightId'>;

/** The change of a flight. Each screen on its way hands on what it adds. */
export interface FlightChange {
  order: FlightOrder;
  /** Who moves. */
  passengers: OrderPassenger[];
  /** To which day, "yyyy-MM-dd". */
  day: string;
  /** What moving them costs on each day. */
  prices: PriceCalendarDay[];
  flight?: NewFlight;
  /** Of the list that it was in. */
  shoppingKey?: string;
  fare?: FlightBrand;
}

/** For whom a change is, as every request about it says. */
export const toChange = (order: FlightOrder, passengers: OrderPassenger[]) => ({
  orderNo: order.itemInfo?.orderNo,
  passengerIds: passengers.flatMap(({ passengerInfo }) => passengerInfo.passengerId ?? []),
  passive: false,
});

/** The same for a search, which takes the numbers of people as texts. */
export const toSearch = (...change: Parameters<typeof toChange>) => {
  const { passengerIds, ...asked } = toChange(...change);
  return { ...asked, passengerIds: passengerIds.map(String) };
};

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

/** What moving these people costs on each of the next days. */
export async function loadPrices(change: ReturnType<typeof toChange>, flight: OrderJourney) {
  const today = chinaDate();
  const { resultData = [] } = await getChangeTicketPriceCalendar({
    ...change,
    startDate: format(today, FORMAT.dDate),
    endDate: format(addDays(today, DAYS_AHEAD), FORMAT.dDate),
    flight: toFlight(flight, flight.departTime),
  });
  return resultData;
}

/** The screens of a change, which is gone once it was submitted. */
export const RESCHEDULE_SCREENS = [
  'RequestReschedule',
  'RequestRescheduleFlightList',
  'RequestRescheduleFlightDetail',
  'RequestReschedulePreOrder',
] as const;

export const params = {
  change: needed(handedOver<FlightChange>()),
  orderNo: needed(text),
  itemId: needed(text),
};

/** The change that the application has begun. Without one a screen shows `NoChange`. */
export function useChange() {
  const { change, ...part } = useRouteParams(params);
  const [left] = change?.order.goJourneys ?? [];
  return change && left && { change, left, part };
}
