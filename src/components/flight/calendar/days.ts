import { addMonths } from 'date-fns/addMonths';
import { format } from 'date-fns/format';
import { getDaysInMonth } from 'date-fns/getDaysInMonth';
import { parseISO } from 'date-fns/parseISO';
import { startOfMonth } from 'date-fns/startOfMonth';
import { chinaDay } from '@/platform/china-time';
import { FORMAT } from '@/utils/constants/formats';
import { earliestDay } from '../flight-dates';

/** Days in the format "yyyy-MM-dd", which can be compared as strings. */
export interface DayRange {
  start: string;
  /** Undefined until the second day is selected. */
  end?: string;
}

/** Limits the selectable days. */
export interface DayLimits {
  minDate: string;
  maxDate: string;
  /** If not empty, only these days are selectable. */
  allowDates: string[];
}

export type DayState =
  'plain' | 'today' | 'disabled' | 'selected' | 'selected-head' | 'selected-tail' | 'selected-circle';

/** Number of months: from the current month to the same month of next year. */
const MONTHS = 13;

export const toDay = (date: Date | string) => (typeof date === 'string' ? date : format(date, FORMAT.dDate));

export const inOrder = (one: string, other: string): DayRange =>
  one <= other ? { start: one, end: other } : { start: other, end: one };

export const canChoose = (day: string, { minDate, maxDate, allowDates }: DayLimits) =>
  day >= minDate && day <= maxDate && (allowDates.length === 0 || allowDates.includes(day));

export function stateOf(
  day: string,
  { start, end }: DayRange,
  isMultiSelect: boolean,
  limits: DayLimits,
): DayState {
  if (!isMultiSelect && day === start) return 'selected-circle';
  if (!canChoose(day, limits)) return 'disabled';
  if (isMultiSelect) {
    if (day === start) return start === end ? 'selected-circle' : 'selected-head';
    if (day === end) return 'selected-tail';
    if (end && day > start && day < end) return 'selected';
  }
  return day === chinaDay() ? 'today' : 'plain';
}

export interface Month {
  first: Date;
  /** Seven days each, starting on Sunday. Days of other months are undefined. */
  weeks: (string | undefined)[][];
}

export function listMonths(): Month[] {
  const current = startOfMonth(parseISO(earliestDay()));
  return Array.from({ length: MONTHS }, (_, ahead) => {
    const first = addMonths(current, ahead);
    const before = first.getDay();
    const count = getDaysInMonth(first);
    const month = format(first, 'yyyy-MM');
    const weeks = Array.from({ length: Math.ceil((before + count) / 7) }, (_, week) =>
      Array.from({ length: 7 }, (_, weekday) => {
        const date = week * 7 + weekday - before + 1;
        if (date < 1 || date > count) return undefined;
        return `${month}-${String(date).padStart(2, '0')}`;
      }),
    );
    return { first, weeks };
  });
}
