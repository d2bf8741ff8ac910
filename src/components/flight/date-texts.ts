import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';
import { type MessageDescriptor, translate } from '@/i18n/intl';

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

function partsOf(date: Date) {
  const month = MONTHS[date.getMonth()];
  return {
    year: date.getFullYear(),
    month: format(date, 'MM'),
    monthName: month && translate(month.id, month.defaultMessage),
    day: date.getDate(),
    twoDigitDay: format(date, 'dd'),
  };
}

/** "2026年03月". */
export const monthText = (month: Date) =>
  translate('flights.date.month', '{year}年{month}月', partsOf(month));

/** "2026年03月7日" for "2026-03-07". */
export const fullDateText = (day: string) =>
  translate('flights.date.full', '{year}年{month}月{day}日', partsOf(parseISO(day)));

/** "3月07日" for "2026-03-07". */
export const shortDateText = (day: string) =>
  translate('flights.date.short', '{monthName}{twoDigitDay}日', partsOf(parseISO(day)));

/** "03月07日" for "2026-03-07". */
export const monthDayText = (day: string) =>
  translate('flights.date.monthDay', '{month}月{twoDigitDay}日', partsOf(parseISO(day)));
