import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import { type MessageDescriptor, translate } from '@/i18n/intl';
import { DAY_NAMES } from './constants/flight';

const MONTHS: readonly MessageDescriptor[] = [
  { id: 'flights.month.1', defaultMessage: '1月' },
  { id: 'flights.month.2', defaultMessage: '2月' },
  { id: 'flights.month.3', defaultMessage: '3月' },
  { id: 'flights.month.4', defaultMessage: '4月' },
  { id: 'flights.month.5', defaultMessage: '5月' },
  { id: 'flights.month.6', defaultMessage: '6月' },
  { id: 'flights.month.7', defaultMessage: '7月' },
  { id: 'flights.month.8', defaultMessage: '8月' },
  { id: 'flights.month.9', defaultMessage: '9月' },
  { id: 'flights.month.10', defaultMessage: '10月' },
  { id: 'flights.month.11', defaultMessage: '11月' },
  { id: 'flights.month.12', defaultMessage: '12月' },
];

function weekdayOf(date: Date) {
  const name = DAY_NAMES[date.getDay()];
  return name ? translate(name.id, name.defaultMessage) : '';
}

/** "周六". */
export const getWeekDate = (day: string) => weekdayOf(parseISO(day));

function partsOf(date: Date) {
  const month = MONTHS[date.getMonth()];
  return {
    year: date.getFullYear(),
    month: format(date, 'MM'),
    monthName: month && translate(month.id, month.defaultMessage),
    day: date.getDate(),
    twoDigitDay: format(date, 'dd'),
    weekday: weekdayOf(date),
  };
}

/** Formats an ISO date, with or without a time. Returns any other text unchanged. */
const textOf =
  ({ id, defaultMessage }: MessageDescriptor) =>
  (day = '') => {
    const date = parseISO(day);
    return isValid(date) ? translate(id, defaultMessage, partsOf(date)) : day;
  };

/** "2026年03月". */
export const monthText = (month: Date) =>
  translate('flights.date.month', '{year}年{month}月', partsOf(month));

/** "2026年03月7日". */
export const fullDateText = textOf({ id: 'flights.date.full', defaultMessage: '{year}年{month}月{day}日' });

/** "3月07日". */
export const shortDateText = textOf({
  id: 'flights.date.short',
  defaultMessage: '{monthName}{twoDigitDay}日',
});

/** "3月07日 周六". */
export const shortWeekdayText = textOf({
  id: 'flights.date.shortWeekday',
  defaultMessage: '{monthName}{twoDigitDay}日 {weekday}',
});

/** "03月07日". */
export const monthDayText = textOf({
  id: 'flights.date.monthDay',
  defaultMessage: '{month}月{twoDigitDay}日',
});

/** "2026-03-07". */
export const dayText = textOf({ id: 'flights.date.day', defaultMessage: '{year}-{month}-{twoDigitDay}' });

/** "2026-03-07 08:05" for "2026-03-07T08:05:00". */
export const minuteText = (moment = '') =>
  isValid(parseISO(moment)) ? `${dayText(moment)} ${moment.slice(11, 16)}`.trim() : moment;

/** "2026-03-07 周六". */
export const dayWeekdayText = textOf({
  id: 'flights.date.dayWeekday',
  defaultMessage: '{year}-{month}-{twoDigitDay} {weekday}',
});

/** "03-07". */
export const tinyDayText = textOf({ id: 'flights.date.tiny', defaultMessage: '{month}-{twoDigitDay}' });

/** "03-07 周六". */
export const tinyWeekdayText = textOf({
  id: 'flights.date.tinyWeekday',
  defaultMessage: '{month}-{twoDigitDay} {weekday}',
});
