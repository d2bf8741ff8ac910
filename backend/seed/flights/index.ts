import type { SalesBook } from './journeys';
import { createTravellers, noTravellers, type TravellersAccount } from './travellers';
import { type BookedTrip, createTrips } from './trips';

export interface FlightsWorld {
  /** What people bought of each departure. */
  sales: SalesBook;
}

export interface FlightsAccount extends TravellersAccount {
  trips: Record<'upcoming' | 'past', BookedTrip[]>;
  /** Round trips that are left at the discount of a region. */
  regionalTrips: number;
  /** The cities between which that discount counts. */
  region?: { from: string; to: string; isActive: boolean };
}

export const flights = {
  world: (): FlightsWorld => ({ sales: {} }),
  newcomer: (): FlightsAccount => ({
    ...noTravellers(),
    trips: { upcoming: [], past: [] },
    regionalTrips: 2,
  }),
  lin: (): Omit<FlightsAccount, 'regionalTrips'> => ({
    ...createTravellers(),
    trips: createTrips('林晓航'),
  }),
};
