import type { FlightOrder, OrderJourney } from '@/services/types/flight/orders';

/** All flights of an order, those of the way out first. */
export const journeysOf = ({ goJourneys = [], backJourneys = [] }: FlightOrder): OrderJourney[] => [
  ...goJourneys,
  ...backJourneys,
];
