/** What the whole world knows of the day of travel, apart from the timetable. */
export type TripsWorld = Record<never, never>;

/** What it knows of one person's. */
export type TripsAccount = Record<never, never>;

export const dayOfTravel = {
  world: (): TripsWorld => ({}),
  newcomer: (): TripsAccount => ({}),
  lin: (): TripsAccount => ({}),
};
