import { addDays } from 'date-fns/addDays';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';
import { translate } from '@/i18n/intl';
import { chinaDate, chinaDay, momentOf, now } from '@/platform/china-time';
import type { FlightJourney } from '@/services/types/flight/search';
import { HOUR } from '@/utils/constants/durations';
import { FORMAT } from '@/utils/constants/formats';
import { getWeekDate } from '@/utils/date-texts';

/** Number of days that a date strip shows before and after the selected one. */
const DAYS_AROUND = 7;

/** Whether the next flight departs less than two hours after the previous journey lands. */
export function checkBackFlight(previous: FlightJourney, next: FlightJourney): boolean {
  const last = previous.moreFlights?.at(-1) ?? previous;
  const landing = momentOf(`${last.arrivalDate} ${last.arrivalTime}`);
  return momentOf(`${next.departDate} ${next.departTime}`) - landing < 2 * HOUR;
}

/** Whether a flight has enough seats in the first of the given booking classes ("Y,B"). */
export function checkSeatEnough(
  cabinCodes: string,
  { cabins = [] }: Pick<FlightJourney, 'cabins'>,
  count: number,
) {
  const [code] = cabinCodes.split(',');
  const quantity = cabins.find(cabin => cabin.code === code)?.quantity ?? '';
  return /^[a-z]$/i.test(quantity) || (/^\d+$/.test(quantity) && Number(quantity) >= count);
}

/** Returns the earliest day to search flights for: today in China or at the user's place. */
export const earliestDay = () => [chinaDay(), format(now(), FORMAT.dDate)].sort()[0] ?? '';

/** Returns the 15 days of a date strip: those around the date, but none in the past. */
export function getSearchFlightDate(date: string): string[] {
  const earliest = parseISO(earliestDay());
  const ahead = differenceInCalendarDays(parseISO(date), earliest);
  const first = addDays(earliest, Math.max(0, ahead - DAYS_AROUND));
  return Array.from({ length: 2 * DAYS_AROUND + 1 }, (_, day) => format(addDays(first, day), FORMAT.dDate));
}

/** Returns the days from a week before to a week after a date, but none in the past. */
export function getDaysAround(date: string) {
  const days = getSearchFlightDate(date);
  return days.slice(0, days.indexOf(date) + DAYS_AROUND + 1);
}

export function getTodayOtherDate(date: string): string {
  const ahead = differenceInCalendarDays(parseISO(date), chinaDate());
  if (ahead === 0) return translate('flights.day.today', '今天');
  if (ahead === 1) return translate('flights.day.tomorrow', '明天');
  if (ahead === 2) return translate('flights.day.afterTomorrow', '后天');
  return getWeekDate(date);
}

/** Formats a duration, such as "2h5m". */
export function transparentTime(minutes: number): string {
  if (minutes < 60) return `${minutes}m`;
  return minutes === 60 ? '1h' : `${Math.floor(minutes / 60)}h${minutes % 60}m`;
}
