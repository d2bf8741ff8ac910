import type { FlightOrder, OrderJourney, OrderPassenger, OrderTicket } from '@/services/types/flight/orders';

/** All flights of an order, those of the way out first. */
export const journeysOf = ({ goJourneys = [], backJourneys = [] }: FlightOrder): OrderJourney[] => [
  ...goJourneys,
  ...backJourneys,
];

/** It can be used, given back or changed. */
export const isOpen = ({ ticketStatus }: OrderTicket) => ticketStatus === 'OPEN FOR USE';

/** The passenger's ticket for a flight. After a change to another day there may be two with the same number. */
export function ticketFor(
  { tickets = [] }: Pick<OrderPassenger, 'tickets'>,
  { flightNo }: Pick<OrderJourney, 'flightNo'>,
) {
  const found = tickets.filter(ticket => ticket.flightNo === flightNo);
  return found.find(isOpen) ?? found.find(({ ticketStatus }) => ticketStatus !== 'EXCHANGED') ?? found[0];
}
