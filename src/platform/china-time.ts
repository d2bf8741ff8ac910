import { millisecondsInHour, millisecondsInMinute, millisecondsInSecond } from 'date-fns/constants';
import { lightFormat } from 'date-fns/lightFormat';
import { parseISO } from 'date-fns/parseISO';

// The airline and its back end live by China's clock, wherever the phone is. A moment is a number of milliseconds, a
// day the text "yyyy-MM-dd". What the clock of an airport says stays a text.

const DAY = 'yyyy-MM-dd';
const AHEAD_OF_UTC = 8 * millisecondsInHour;

/** By how much the phone's clock is slow. */
let slow = 0;

/** This moment. The phone's clock may be wrong: the back end's answers correct it. */
export const now = () => Date.now() + slow;

/** For finding what is sent now: its date is later than this, even if the phone's clock is a little fast. */
export const justBefore = () => now() - 60_000;

/** Takes the second in which an answer left. It may have been on its way for a while. */
export function correctClock(leftAt: string | null) {
  const left = Date.parse(leftAt ?? '');
  if (now() < left || now() > left + millisecondsInMinute) slow = left + millisecondsInSecond - Date.now();
}

const HAS_OFFSET = /(Z|[+-]\d\d:?\d\d)$/;

/** A text without an offset, "2026-12-23 10:30:00" or "2026-12-23", tells China's time. What is no moment gives NaN. */
export function momentOf(time?: string | number | null): number {
  if (!time) return Number.NaN;
  if (Number(time)) return Number(time);
  const text = String(time);
  if (HAS_OFFSET.test(text)) return parseISO(text).getTime();
  return parseISO(`${text.length > 10 ? text : `${text}T00:00`}+08:00`).getTime();
}

/** What China's calendar and clock show, as a date for what reads the phone's: `format`, and pickers. */
export function chinaDate(moment = now()): Date {
  const date = new Date(moment + AHEAD_OF_UTC);
  return new Date(
    date.getUTCFullYear(),
    date.getUTCMonth(),
    date.getUTCDate(),
    date.getUTCHours(),
    date.getUTCMinutes(),
    date.getUTCSeconds(),
  );
}

/** China's day at a moment, today when absent. */
export const chinaDay = (moment?: number) => lightFormat(chinaDate(moment), DAY);

/** The back end keeps birthdays and dates of licences as the moment at which that day began in China. */
export const midnightOf = (picked: Date) => momentOf(lightFormat(picked, DAY));

/** The day that is kept so, or named, whatever its hour. */
export function storedDay(kept?: number | string | null) {
  const moment = momentOf(kept);
  return Number.isNaN(moment) ? '' : writtenMoment(moment).slice(0, DAY.length);
}

/** A moment as the back end writes it: a day alone where it begins. */
export function writtenMoment(moment: number) {
  const text = lightFormat(chinaDate(moment), `${DAY} HH:mm:ss`);
  // In the summers from 1986 to 1991 China's midnight came an hour earlier.
  const isMidnight = / 00:00:00$|^19.* 23:00:00$/.test(text);
  return isMidnight ? chinaDay(moment + millisecondsInHour) : text;
}
