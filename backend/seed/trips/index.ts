/** What the whole world knows of the day of travel, apart from the timetable. */
export type TripsWorld = Record<never, never>;

/** What it knows of one person's. */
export interface TripsAccount {
  /** By the numbers of the offers. */
  claimedCompensations: string[];
}

export const dayOfTravel = {
  world: (): TripsWorld => ({}),
  newcomer: (): TripsAccount => ({ claimedCompensations: [] }),
  lin: (): Partial<TripsAccount> => ({}),
};
