import { momentOf } from '@/platform/china-time';
import type { AnclOffer, AnclProduct, ServicedOrder } from '@/services/types/flight/ancillaries';
import type { TripFlight, TripTicket } from '@/services/types/flight/trips';

/** Data that the previous screen passes to a screen that sells extras. */
export interface ServicedOrderOffer {
  order: ServicedOrder;
  offers: AnclProduct[];
  /** The ticket was found by its number or by a document. */
  isLookedUp?: boolean;
}

/** Returns the extras of all flights, with flight number and, if `journeys` are given, the day. */
export const toExtras = (
  { flightProducts = [] }: AnclOffer = {},
  journeys: { flightNo: string; departTime?: string }[] = [],
) =>
  flightProducts.flatMap(({ flightNo, anclProducts = [] }) =>
    anclProducts.map((product): AnclProduct => {
      const journey = journeys.find(each => each.flightNo === flightNo);
      return { ...product, flightNo, flyDate: journey?.departTime?.slice(0, 10) };
    }),
  );

/** Returns the index of the first return flight. Assumes that the longest stay of a round trip is before it. */
function findReturnIndex(flights: TripFlight[]) {
  const isRoundTrip = flights[0]?.orgAirport?.cityName === flights.at(-1)?.dstAirport?.cityName;
  if (!isRoundTrip || flights.length < 2) return flights.length;
  const stays = flights.slice(1).map(({ departDate = '', departTime = '' }, index) => {
    const { arrivalDate = '', arrivalTime = '' } = flights[index] ?? {};
    return momentOf(`${departDate} ${departTime}`) - momentOf(`${arrivalDate} ${arrivalTime}`);
  });
  return stays.indexOf(Math.max(...stays)) + 1 || 1;
}

/** Converts a ticket to the order that the screens for extras expect. */
export function toServicedOrder(
  { ticketNo, passengerName = '', passengerType, pnrCode, flights = [] }: TripTicket,
  served = flights,
): ServicedOrder {
  const turn = findReturnIndex(served);
  const passengerInfo = {
    passengerId: ticketNo,
    fullname: passengerName,
    surname: passengerName,
    givenName: '',
    type: passengerType,
  };
  return {
    passengers: [{ passengerInfo, tickets: flights }],
    goJourneys: served.slice(0, turn),
    backJourneys: served.slice(turn),
    extra: { pnrNo: pnrCode, ticketNo },
  };
}
