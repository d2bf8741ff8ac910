import { differenceInMinutes } from 'date-fns/differenceInMinutes';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import { terminalOf } from '@/components/flight/journey';
import { type MessageDescriptor, translate } from '@/i18n/intl';
import type { FlightStatusRecord } from '@/services/types/flight/status';
import { FLIGHT_STATUS } from '@/utils/constants/flight';
import { formatAirportName } from '@/utils/identity';

export type StatusKey = keyof typeof FLIGHT_STATUS;

/** How a flight's status reads. */
export interface StatusLook {
  label: MessageDescriptor;
  color: string;
}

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

export const statusKeyOf = (word = '') => KEYS[word];

export function statusLook(key?: StatusKey): StatusLook | undefined {
  return key && FLIGHT_STATUS[key];
}

/** A flight's own page says it in full. */
export const statusLookInFull = (key?: StatusKey): StatusLook | undefined =>
  key === 'cancelled'
    ? {
        label: { id: 'trips.status.hasBeenCancelled', defaultMessage: '已取消' },
        color: FLIGHT_STATUS.cancelled.color,
      }
    : statusLook(key);

export const isMoment = (time?: string): time is string => !!time && isValid(parseISO(time));

const minutesBetween = (start?: string, end?: string) =>
  isMoment(start) && isMoment(end) ? differenceInMinutes(parseISO(end), parseISO(start)) : undefined;

/** How long a flight takes, in words. The list goes by the timetable alone. */
export function durationOf(flight: FlightStatusRecord, isPlanned = false): string | undefined {
  if (flight.flyTime) return flight.flyTime;
  const expected = isPlanned ? undefined : minutesBetween(flight.expectedDeptTime, flight.expectedArrTime);
  const minutes = expected ?? minutesBetween(flight.planDepTime, flight.planArrTime);
  if (minutes === undefined || minutes < 0) return undefined;
  return translate('trips.status.duration', '{hours}小时{minutes}分钟', {
    hours: Math.floor(minutes / 60),
    minutes: minutes % 60,
  });
}

export const isLate = (planned?: string, expected?: string) => (minutesBetween(planned, expected) ?? 0) > 0;

/** "上海虹桥 T2". */
export const airportWithTerminal = (name?: string, terminal?: string) =>
  [formatAirportName(name), terminalOf(terminal)].filter(Boolean).join(' ');

export const flightTitle = ({ flightNo = '', planeType }: FlightStatusRecord) =>
  `QZ${flightNo} / ${planeType || '--'}`;
