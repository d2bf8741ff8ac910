/*
 * Supplies the starting state for declarations, claimed offers and itinerary documents. Each call
 * builds new objects and arrays, so changing one account's lists leaves the others alone.
 */
import type { NoticeFiling } from '@/services/types/restricted-items';
import { createDocuments, type ItineraryDocument } from './documents';

export interface TripsWorld {
  /** Baggage declarations, newest last. */
  filedNotices: (NoticeFiling & { createdAt: string })[];
}

export interface TripsAccount {
  /** Numbers of the claimed offers. */
  claimedCompensations: string[];
  /** Newest first. */
  documents: ItineraryDocument[];
}

export const trips = {
  world: (): TripsWorld => ({ filedNotices: [] }),
  newUser: (): TripsAccount => ({ claimedCompensations: [], documents: [] }),
  // Sets only the documents and leaves out the claimed offers.
  lin: (): Partial<TripsAccount> => ({ documents: createDocuments() }),
};
