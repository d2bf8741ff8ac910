import { DAY, HOUR } from '@/utils/constants/durations';

/** Formats a time in China's time zone: "2026-12-23 10:30:00". */
export const chinaTime = (moment: number) =>
  new Date(moment + 8 * HOUR).toISOString().replace('T', ' ').slice(0, 19);

/** Returns the date in China, `days` from today. */
export const dayIn = (days: number) => chinaTime(Date.now() + days * DAY).slice(0, 10);
