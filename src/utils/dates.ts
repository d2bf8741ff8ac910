import { lightFormat } from 'date-fns/lightFormat';
import { translate } from '@/i18n/intl';
import { chinaDate, momentOf, now } from '@/platform/china-time';
import { DAY, HOUR, MINUTE, SECOND } from './constants/durations';
import { FORMAT } from './constants/formats';

const WEEK = 7 * DAY;
const MONTH = 30 * DAY;

/**
 * Formats a timestamp in China time. The pattern is ignored in the modes "time" and "day"; callers pass "custom" or
 * null to use it. Returns '' for an invalid timestamp.
 */
export function formatDate(
  value?: number | string | null,
  mode: string | null = 'time',
  pattern?: string | null,
) {
  const text = String(value ?? '').trim();
  const date = chinaDate(text ? Number(text) : Number.NaN);
  if (Number.isNaN(date.getTime())) return '';
  if (mode === 'day') return lightFormat(date, FORMAT.dDate);
  return lightFormat(date, (mode !== 'time' && pattern) || FORMAT.dTime);
}

/** Returns a relative time such as "3小时前", or the date after three months. */
export function getTimeInfo(timestamp: number): string {
  const age = now() - timestamp;
  const count = (unit: number) => ({ count: Math.floor(age / unit) });
  if (age < HOUR) return translate('app.time.now', '刚刚');
  if (age < DAY) return translate('app.time.hours', '{count}小时前', count(HOUR));
  if (age < WEEK) return translate('app.time.days', '{count}天前', count(DAY));
  if (age < MONTH) return translate('app.time.weeks', '{count}周前', count(WEEK));
  if (age < 3 * MONTH) return translate('app.time.months', '{count}月前', count(MONTH));
  return formatDate(timestamp);
}

/** Returns the time left until the target, all zeros once it has passed. */
export function calculateTimeDiff(target: number | string) {
  const left = Math.max(0, momentOf(target) - now());
  return {
    days: Math.floor(left / DAY),
    hours: Math.floor((left % DAY) / HOUR),
    minutes: Math.floor((left % HOUR) / MINUTE),
    seconds: Math.floor((left % MINUTE) / SECOND),
  };
}

/** Formats 135 minutes as "2h15m". */
export function convertMinutesToDHM(minutes: number): string {
  const parts = { d: Math.floor(minutes / 1440), h: Math.floor((minutes % 1440) / 60), m: minutes % 60 };
  return Object.entries(parts)
    .map(([unit, count]) => (count > 0 ? `${count}${unit}` : ''))
    .join('');
}

/** Parses a text like "20261021073000" as China time. Returns a number unchanged. */
export const getTimestamp = (value: number | string) =>
  momentOf(String(value).replace(/^(....)(..)(..)(..)(..)(..)$/, '$1-$2-$3T$4:$5:$6'));
