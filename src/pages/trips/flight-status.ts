/*
 * Turns the raw fields of a flight record into what the flight pages display: a status with its
 * tone, a duration, a lateness flag, an airport line and a title. A status word from the data is
 * first mapped to a key, and the key then selects the name and tone. The time helpers share one
 * check for valid moments, so missing or malformed times lead to undefined or "not late" instead
 * of a wrong number.
 */
import { differenceInMinutes } from 'date-fns/differenceInMinutes';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import { terminalOf } from '@/components/flight/journey';
import type { StateInfo, StateTable } from '@/components/page/state';
import { translate } from '@/i18n/intl';
import { momentOf } from '@/platform/china-time';
import type { FlightStatusRecord } from '@/services/types/flight/status';
import { formatAirportName } from '@/utils/identity';

/**
 * Each name is a function, so translate runs when the name is needed and not when the module
 * loads. `satisfies` checks the table but keeps its exact keys, from which StatusKey is derived.
 */
export const FLIGHT_STATUS = {
  notDeparted: { name: () => translate('trips.status.notDeparted', '未起飞'), tone: 'waiting' },
  cancelled: { name: () => translate('trips.status.cancelled', '取消'), tone: 'over' },
  arrived: { name: () => translate('trips.status.arrived', '已到达'), tone: 'done' },
  departed: { name: () => translate('trips.status.departed', '已起飞'), tone: 'moving' },
  transferred: { name: () => translate('trips.status.transferred', '飞跃'), tone: 'moving' },
  returned: { name: () => translate('trips.status.returned', '返航'), tone: 'waiting' },
  diverted: { name: () => translate('trips.status.diverted', '备降'), tone: 'waiting' },
  layoverCancelled: { name: () => translate('trips.status.layoverCancelled', '经停地取消'), tone: 'over' },
} satisfies StateTable;

export type StatusKey = keyof typeof FLIGHT_STATUS;

/**
 * The words are matched as data and must stay as they are, whatever language is displayed. Partial
 * makes the type admit that a word may be unknown.
 */
const KEYS: Partial<Record<string, StatusKey>> = {
  未起飞: 'notDeparted',
  已起飞: 'departed',
  已到达: 'arrived',
  返航: 'returned',
  备降: 'diverted',
  取消: 'cancelled',
  飞跃: 'transferred',
  经停地取消: 'layoverCancelled',
};

/**
 * A missing or unknown word gives undefined, which flightState passes on.
 */
export const statusKeyOf = (word = '') => KEYS[word];

export const flightState = (key?: StatusKey): StateInfo | undefined => key && FLIGHT_STATUS[key];

/** The page of a flight has a longer text for cancelled flights. */
export const flightStateInFull = (key?: StatusKey): StateInfo | undefined =>
  key === 'cancelled'
    ? { name: () => translate('trips.status.hasBeenCancelled', '已取消'), tone: 'over' }
    : flightState(key);

/**
 * As a type guard, it lets callers use the time as a string once it has passed.
 */
export const isMoment = (time?: string): time is string => !!time && isValid(parseISO(time));

/**
 * Undefined means that a time is missing or invalid, which is different from 0. Whole minutes are
 * counted, so a gap of 59 seconds gives 0, and an end before the start gives a negative number.
 */
const minutesBetween = (start?: string, end?: string) =>
  isMoment(start) && isMoment(end) ? differenceInMinutes(momentOf(end), momentOf(start)) : undefined;

/** Formats the duration of a flight. `isPlanned` uses only the timetable, as the flight list does. */
export function durationOf(flight: FlightStatusRecord, isPlanned = false): string | undefined {
  if (flight.flyTime) return flight.flyTime;
  // Only a missing expected duration falls back to the timetable. A negative one is kept by `??`
  // and ends in undefined below.
  const expected = isPlanned ? undefined : minutesBetween(flight.expectedDeptTime, flight.expectedArrTime);
  const minutes = expected ?? minutesBetween(flight.planDepTime, flight.planArrTime);
  // Splits the minutes for the message: 135 becomes 2 hours and 15 minutes.
  if (minutes === undefined || minutes < 0) return undefined;
  return translate('trips.status.duration', '{hours}小时{minutes}分钟', {
    hours: Math.floor(minutes / 60),
    minutes: minutes % 60,
  });
}

/**
 * Without two valid times a flight counts as not late, and so does a delay of less than a full
 * minute.
 */
export const isLate = (planned?: string, expected?: string) => (minutesBetween(planned, expected) ?? 0) > 0;

/** Formats an airport with its terminal, such as "上海虹桥 T2". */
export const airportWithTerminal = (name?: string, terminal?: string) =>
  [formatAirportName(name), terminalOf(terminal)].filter(Boolean).join(' ');

/**
 * A missing or blank plane type shows as "--", as in "QZ5802 / --".
 */
export const flightTitle = ({ flightNo = '', planeType }: FlightStatusRecord) =>
  `QZ${flightNo} / ${planeType || '--'}`;
