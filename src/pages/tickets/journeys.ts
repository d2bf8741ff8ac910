import type { FlightOrder, OrderJourney } from '@/services/types/flight/orders';

/** Returns all flights of an order, outbound first. */
export const journeysOf = ({ goJourneys = [], backJourneys = [] }: FlightOrder): OrderJourney[] => [
  ...goJourneys,
  ...backJourneys,
];
