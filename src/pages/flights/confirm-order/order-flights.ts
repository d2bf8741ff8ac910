import type { FlightOrder } from '@/services/types/flight/orders';

/** The flights that an order shows: of the way out only those that its extras are for. */
export function getShownLegs({ goJourneys = [], backJourneys = [] }: FlightOrder, flightIds: string[] = []) {
  return {
    goLegs: flightIds.length
      ? goJourneys.filter(({ flightId }) => flightIds.includes(String(flightId)))
      : goJourneys,
    backLegs: backJourneys,
  };
}
