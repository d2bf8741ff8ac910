import { DAY, HOUR } from '@/utils/constants/durations';

/** What the clocks in China say, wherever this runs: "2026-12-23 10:30:00". */
export const chinaTime = (moment: number) =>
  new Date(moment + 8 * HOUR).toISOString().replace('T', ' ').slice(0, 19);

/** The day in China, so many days from now. */
export const dayIn = (days: number) => chinaTime(Date.now() + days * DAY).slice(0, 10);
