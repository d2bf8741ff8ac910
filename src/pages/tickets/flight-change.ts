import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { handedOver, needed, text, useRouteParams } from '@/app/shell/route-params';
import { chinaDate } from '@/platform/china-time';
import { getChangeTicketPriceCalendar } from '@/services/flight/changes';
import type { FlightOrder, OrderJourney, OrderPassenger } from '@/services/types/flight/orders';
import type { FlightBrand, FlightJourney, PriceCalendarDay } from '@/services/types/flight/search';
import { FORMAT } from '@/utils/constants/formats';

export type NewFlight = FlightJourney & Pick<Partial<OrderJourney>, 'flightId'>;

/** A change of flight. Each screen of the flow adds its part. */
export interface FlightChange {
  order: FlightOrder;
  /** The passengers who change. */
  passengers: OrderPassenger[];
  /** The new date, "yyyy-MM-dd". */
  day: string;
  /** The price of the change on each day. */
  prices: PriceCalendarDay[];
  flight?: NewFlight;
  /** Key of the flight list that it comes from. */
  shoppingKey?: string;
  fare?: FlightBrand;
}

/** The order and passengers of a change, as every request about it needs them. */
export const toChange = (order: FlightOrder, passengers: OrderPassenger[]) => ({
  orderNo: order.itemInfo?.orderNo,
  passengerIds: passengers.flatMap(({ passengerInfo }) => passengerInfo.passengerId ?? []),
  passive: false,
});

/** The same for searches, which need the passenger ids as texts. */
export const toSearch = (...change: Parameters<typeof toChange>) => {
  const { passengerIds, ...asked } = toChange(...change);
  return { ...asked, passengerIds: passengerIds.map(String) };
};

/** The route of the original flight, for a search on another day. */
export const toFlight = ({ orgAirport, dstAirport, flightId }: OrderJourney, depDate: string) => ({
  org: orgAirport.cityCode,
  dst: dstAirport.cityCode,
  depDate,
  orgIsAirport: false as const,
  dstIsAirport: false as const,
  flightId,
});

const DAYS_AHEAD = 90;

/** Loads the price of the change for each of the next days. */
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

/** Screens that are closed once the change was submitted. */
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

/** Returns the change in progress. Without one, screens show `NoChange`. */
export function useChange() {
  const { change, ...part } = useRouteParams(params);
  const [oldFlight] = change?.order.goJourneys ?? [];
  return change && oldFlight && { change, oldFlight, part };
}
