import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';
import { type MessageId, translate } from '@/i18n/intl';

function partsOf(date: Date) {
  const month = date.getMonth() + 1;
  return {
    year: date.getFullYear(),
    month: format(date, 'MM'),
    monthName: translate(`flights.month.${month}` as MessageId, `${month}月`),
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
