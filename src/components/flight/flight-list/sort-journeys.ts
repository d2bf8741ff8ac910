import { momentOf } from '@/platform/china-time';
import type { FlightJourney } from '@/services/types/flight/search';
import { lastLegOf } from '../journey';

export interface Sort {
  type: 'date' | 'price';
  active: 'up' | 'down';
}

export const departureOf = ({ departDate, departTime }: FlightJourney) =>
  momentOf(`${departDate} ${departTime}`);
export function arrivalOf(journey: FlightJourney) {
  const { arrivalDate, arrivalTime } = lastLegOf(journey);
  return momentOf(`${arrivalDate} ${arrivalTime}`);
}

/** Sorts by price or by time, which is the departure by default. */
export function sortJourneys(journeys: FlightJourney[], { type, active }: Sort, timeOf = departureOf) {
  const keyed = journeys.map(journey => ({
    journey,
    key: type === 'date' ? timeOf(journey) : (journey.minimaPrice ?? Number.MAX_VALUE),
  }));
  const direction = active === 'up' ? 1 : -1;
  return keyed.sort((one, other) => direction * (one.key - other.key)).map(({ journey }) => journey);
}
