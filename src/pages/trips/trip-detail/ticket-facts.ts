import type { TripTicket } from '@/services/types/flight/trips';

const numberOf = (flightNo = '') => flightNo.replace(/\D/g, '');

/** Returns the data of a ticket and of one of its flights. */
export function toTicketFacts({ ticketNo, fare, tax, flights = [] }: Partial<TripTicket>, flightNo?: string) {
  const flight = flights.find(each => numberOf(each.flightNo) === numberOf(flightNo)) ?? flights[0];
  const { cabinCode, ckiCounter, boardingGate, carousel, stop } = flight ?? {};
  return { ticketNo, fare, tax, cabinCode, ckiCounter, boardingGate, carousel, stop };
}
export type TripTicketFacts = ReturnType<typeof toTicketFacts>;
