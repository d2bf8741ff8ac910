import type { NoticeFiling } from '@/services/types/restricted-items';
import { createDocuments, type ItineraryDocument } from './documents';

/** What the whole world knows of the day of travel, apart from the timetable. */
export interface TripsWorld {
  /** What people declared about their bags, the newest last. */
  filedNotices: (NoticeFiling & { createdAt: string })[];
}

/** What it knows of one person's. */
export interface TripsAccount {
  /** By the numbers of the offers. */
  claimedCompensations: string[];
  /** The newest comes first. */
  documents: ItineraryDocument[];
}

export const dayOfTravel = {
  world: (): TripsWorld => ({ filedNotices: [] }),
  newcomer: (): TripsAccount => ({ claimedCompensations: [], documents: [] }),
  lin: (): Partial<TripsAccount> => ({ documents: createDocuments() }),
};
