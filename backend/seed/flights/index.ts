import { type BookedTrip, createTrips } from './trips';

export interface FlightsAccount {
  trips: Record<'upcoming' | 'past', BookedTrip[]>;
}

export const flights = {
  newcomer: (): FlightsAccount => ({ trips: { upcoming: [], past: [] } }),
  lin: (): FlightsAccount => ({ trips: createTrips('林晓航') }),
};
