import { momentOf } from '@/platform/china-time';
import type { AnclOffer, AnclProduct, ServicedOrder } from '@/services/types/flight/ancillaries';
import type { TripFlight, TripTicket } from '@/services/types/flight/trips';

/** What a screen that sells extras gets from the one before. */
export interface Served {
  order: ServicedOrder;
  offers: AnclProduct[];
}

/** What is on offer for flights, each with its own. Those of an order tell the day, too. */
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

/** The place of the first flight back: the longest stay of a round trip lies before it. */
function findTurn(flights: TripFlight[]) {
  const isRoundTrip = flights[0]?.orgAirport?.cityName === flights.at(-1)?.dstAirport?.cityName;
  if (!isRoundTrip || flights.length < 2) return flights.length;
  const stays = flights.slice(1).map(({ departDate = '', departTime = '' }, index) => {
    const { arrivalDate = '', arrivalTime = '' } = flights[index] ?? {};
    return momentOf(`${departDate} ${departTime}`) - momentOf(`${arrivalDate} ${arrivalTime}`);
  });
  return stays.indexOf(Math.max(...stays)) + 1 || 1;
}

/** A ticket in the form of an order, as the screens read it that sell extras. */
export function toServicedOrder(
  { ticketNo, passengerName = '', passengerType, pnrCode, flights = [] }: TripTicket,
  served = flights,
): ServicedOrder {
  const turn = findTurn(served);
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
