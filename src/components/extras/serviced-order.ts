import type { AnclOffer, AnclProduct, ServicedOrder } from '@/services/types/flight/ancillaries';
import type { TripTicket } from '@/services/types/flight/trips';

/** What a screen that sells extras gets from the one before. */
export interface Served {
  order: ServicedOrder;
  offers: AnclProduct[];
}

/** What is on offer for flights, each with its own. Those of an order tell the day, too. */
export const toExtras = (
  { flightProducts = [] }: AnclOffer = {},
  journeys: { flightNo: string; departTime: string }[] = [],
) =>
  flightProducts.flatMap(({ flightNo, anclProducts = [] }) =>
    anclProducts.map((product): AnclProduct => {
      const journey = journeys.find(each => each.flightNo === flightNo);
      return { ...product, flightNo, flyDate: journey?.departTime.slice(0, 10) };
    }),
  );

/** A ticket in the form of an order, as the screens read it that sell extras. */
export function toServicedOrder(
  { ticketNo, passengerName = '', passengerType, pnrCode, flights = [] }: TripTicket,
  goJourneys = flights,
): ServicedOrder {
  const passengerInfo = {
    passengerId: ticketNo,
    fullname: passengerName,
    surname: passengerName,
    givenName: '',
    type: passengerType,
  };
  return {
    passengers: [{ passengerInfo, tickets: flights }],
    goJourneys,
    extra: { pnrNo: pnrCode, ticketNo },
  };
}
