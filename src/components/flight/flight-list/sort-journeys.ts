import { momentOf } from '@/platform/china-time';
import type { FlightJourney } from '@/services/types/flight/search';

export interface Sort {
  type: 'date' | 'price';
  active: 'up' | 'down';
}

export const departureOf = ({ departDate, departTime }: FlightJourney) =>
  momentOf(`${departDate} ${departTime}`);

export function sortJourneys(journeys: FlightJourney[], { type, active }: Sort) {
  const keyed = journeys.map(journey => ({
    journey,
    key: type === 'date' ? departureOf(journey) : (journey.minimaPrice ?? Number.MAX_VALUE),
  }));
  const direction = active === 'up' ? 1 : -1;
  return keyed.sort((one, other) => direction * (one.key - other.key)).map(({ journey }) => journey);
}
