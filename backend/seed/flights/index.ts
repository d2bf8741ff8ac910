/*
 * Provides the starting state for flights: an empty sales book, a new account without trips, and a
 * sample account with travellers and trips, each from a function so that every call builds a new
 * object.
 */
import type { SalesBook } from './journeys';
import { createTravellers, noTravellers, type TravellersAccount } from './travellers';
import { type BookedTrip, createTrips } from './trips';

export interface FlightsWorld {
  sales: SalesBook;
}

export interface FlightsAccount extends TravellersAccount {
  trips: Record<'upcoming' | 'past', BookedTrip[]>;
  /** Route of the member's regional discount. */
  region?: { from: string; to: string; isActive: boolean };
}

export const flights = {
  world: (): FlightsWorld => ({ sales: {} }),
  newUser: (): FlightsAccount => ({
    ...noTravellers(),
    trips: { upcoming: [], past: [] },
  }),
  lin: (): FlightsAccount => ({
    ...createTravellers(),
    trips: createTrips('林晓航'),
  }),
};
