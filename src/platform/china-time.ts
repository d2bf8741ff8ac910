import { millisecondsInHour, millisecondsInMinute, millisecondsInSecond } from 'date-fns/constants';
import { lightFormat } from 'date-fns/lightFormat';
import { parseISO } from 'date-fns/parseISO';

// The airline and its back end use China's time, wherever the phone is. Here a moment is a timestamp in milliseconds and
// a day is a string "yyyy-MM-dd". Local times of airports stay strings.

const DAY = 'yyyy-MM-dd';
const UTC_OFFSET = 8 * millisecondsInHour;

/** Milliseconds to add to the phone's clock. */
let correction = 0;

/** Returns the current timestamp, corrected by the back end's clock. */
export const now = () => Date.now() + correction;

/** Returns a timestamp that is surely before a request sent now, even if the phone's clock is a little fast. */
export const justBefore = () => now() - 60_000;

/** Whether something may have been created since then. True also for an unknown time, so that nothing is sent twice. */
export const mayBeSince = (since: number, createdAt?: string | number) => !(momentOf(createdAt) < since);

/** Corrects the clock with a response's `Date` header. Differences of up to a minute may be the response time. */
export function correctClock(dateHeader: string | null) {
  const sentAt = Date.parse(dateHeader ?? '');
  if (now() < sentAt || now() > sentAt + millisecondsInMinute)
    correction = sentAt + millisecondsInSecond - Date.now();
}

const HAS_OFFSET = /(Z|[+-]\d\d:?\d\d)$/;

/**
 * Parses a time of the back end. Strings without an offset, such as "2026-12-23 10:30:00" or "2026-12-23", are in China's
 * time. Returns NaN for invalid values.
 */
export function momentOf(time?: string | number | null): number {
  if (!time) return Number.NaN;
  if (Number(time)) return Number(time);
  const text = String(time);
  if (HAS_OFFSET.test(text)) return parseISO(text).getTime();
  return parseISO(`${text.length > 10 ? text : `${text}T00:00`}+08:00`).getTime();
}

/** Returns a `Date` whose local fields show China's time, for `format` and date pickers. */
export function chinaDate(moment = now()): Date {
  const date = new Date(moment + UTC_OFFSET);
  return new Date(
    date.getUTCFullYear(),
    date.getUTCMonth(),
    date.getUTCDate(),
    date.getUTCHours(),
    date.getUTCMinutes(),
    date.getUTCSeconds(),
  );
}

/** Returns the day in China, by default today. */
export const chinaDay = (moment?: number) => lightFormat(chinaDate(moment), DAY);

/** Converts a picked day to the back end's format for birthdays and document dates: midnight in China. */
export const midnightOf = (picked: Date) => momentOf(lightFormat(picked, DAY));

/** Converts such a timestamp, or a date string, back to a day. Returns '' for invalid values. */
export function storedDay(stored?: number | string | null) {
  const moment = momentOf(stored);
  return Number.isNaN(moment) ? '' : writtenMoment(moment).slice(0, DAY.length);
}

/** Formats a moment like the back end does: midnight is written as a day without a time. */
export function writtenMoment(moment: number) {
  // Not a local `Date`: in spring, the clocks of many countries skip an hour.
  const text = new Date(moment + UTC_OFFSET).toISOString().slice(0, 19).replace('T', ' ');
  // China had daylight saving time in the summers from 1986 to 1991.
  const isMidnight = / 00:00:00$|^19.* 23:00:00$/.test(text);
  return isMidnight ? chinaDay(moment + millisecondsInHour) : text;
}
