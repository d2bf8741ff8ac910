import type { FlightOrder } from '@/services/types/flight/orders';

/** Returns the flights to show. `flightIds` limits the outbound flights to those that the extras are for. */
export function getShownLegs({ goJourneys = [], backJourneys = [] }: FlightOrder, flightIds: string[] = []) {
  return {
    goLegs: flightIds.length
      ? goJourneys.filter(({ flightId }) => flightIds.includes(String(flightId)))
      : goJourneys,
    backLegs: backJourneys,
  };
}
