/*
 * Turns a past period, counted back from a given day, into one text with its first and last
 * minute. getStartEndDate looks the period up in DAYS and formats the two days it gets.
 */
import { addDays } from 'date-fns/addDays';
import { addMonths } from 'date-fns/addMonths';
import { endOfMonth } from 'date-fns/endOfMonth';
import { format } from 'date-fns/format';
import { startOfMonth } from 'date-fns/startOfMonth';
import { startOfWeek } from 'date-fns/startOfWeek';
import { chinaDate } from '@/platform/china-time';
import type { RankQuery } from '@/services/types/distribution';

export type Period = RankQuery['dateType'];

/** Returns the first and the last day of a past period. Weeks start on Monday. */
const DAYS: Record<Period, (today: Date) => [Date, Date]> = {
  YESTERDAY: today => [addDays(today, -1), addDays(today, -1)],
  LAST_WEEK: today => {
    // Seven days back is in the previous week on any weekday: Sunday 2026-12-20 gives 2026-12-13,
    // whose Monday is 2026-12-07.
    const monday = startOfWeek(addDays(today, -7), { weekStartsOn: 1 });
    return [monday, addDays(monday, 6)];
  },
  LAST_MONTH: today => {
    // addMonths stops at the end of a shorter month, so 2028-03-31 gives 2028-02-29 and not a day
    // in March.
    const first = startOfMonth(addMonths(today, -1));
    return [first, endOfMonth(first)];
  },
};

/** Formats a period, such as "2026-11-01 00:00~2026-11-30 23:59". */
export function getStartEndDate(period: Period, today = chinaDate()) {
  const [start, end] = DAYS[period](today);
  return `${format(start, 'yyyy-MM-dd 00:00')}~${format(end, 'yyyy-MM-dd 23:59')}`;
}
