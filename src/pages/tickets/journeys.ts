import type { FlightOrder, OrderJourney, OrderPassenger } from '@/services/types/flight/orders';

/** All flights of an order, those of the way out first. */
export const journeysOf = ({ goJourneys = [], backJourneys = [] }: FlightOrder): OrderJourney[] => [
  ...goJourneys,
  ...backJourneys,
];

/** The passenger's ticket for a flight. */
export const ticketFor = ({ tickets = [] }: OrderPassenger, { flightNo }: OrderJourney) =>
  tickets.find(ticket => ticket.flightNo === flightNo);
