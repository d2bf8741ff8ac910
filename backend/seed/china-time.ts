import { HOUR } from '@/utils/constants/durations';

/** What the clocks in China say, wherever this runs: "2026-12-23 10:30:00". */
export const chinaTime = (moment: number) =>
  new Date(moment + 8 * HOUR).toISOString().replace('T', ' ').slice(0, 19);
