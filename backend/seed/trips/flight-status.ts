/*
 * Derives a flight's status from its timetable, its disruption and the given time, without storing
 * anything. Delay and taxi time come from random values seeded with the departure's key, so
 * repeated calls agree with each other. The external record starts as a copy of the airline's,
 * then gets its own status words and, for returned or diverted flights, an alternate airport.
 */
import type { ExternalStatusRecord, FlightStatusRecord } from '@/services/types/flight/status';
import { MINUTE } from '@/utils/constants/durations';
import { bilingual } from '../../bilingual';
import { fullNameOf, PLACES, type Place } from '../flights/airports';
import { type Departure, kilometresBetween, seededRandom } from '../flights/network';
import { disruptionOf, groundServices } from '../flights/operations';

/** Adds minutes to a local time and formats it as "2026-07-31T08:05:00". */
const clockAt = (date: string, time: string, later = 0) =>
  new Date(Date.parse(`${date}T${time}Z`) + later * MINUTE).toISOString().slice(0, 19);

function nameOf(place: Place) {
  const [airportName, english] = fullNameOf(place);
  return bilingual({ airportName }, { airportName: english });
}

/** Wifi, sockets and entertainment on board. Undefined if unknown. */
const CABINS: Record<string, [wifi: number, power: number, entertainment?: number]> = {
  'A330-300': [1, 1, 1],
  A320neo: [1, 1, 0],
  '737-800': [0, 1],
};

/** Returns the progress and delay of a flight. */
function progressOf(departure: Departure, now: number) {
  const trouble = disruptionOf(departure);
  // The delay grows in steps of five minutes from a base of 20: a random value of 0.5 gives 20 +
  // 10 * 5 = 70.
  const late = trouble === 'late' ? 20 + Math.round(seededRandom(`late${departure.key}`) * 20) * 5 : 0;
  const [taxi, wind] = [4 + Math.round(seededRandom(`taxi${departure.key}`) * 9), 6];
  // Departure is delay plus taxi time after the plan. With a delay of 70 and 9 minutes of taxiing,
  // the flight leaves 79 minutes late.
  const leftAt = departure.leavesAt + (late + taxi) * MINUTE;
  const hasLeft = trouble !== 'cancelled' && leftAt <= now;
  // Taxi time does not move the landing, but the wind takes 6 minutes off: a delay of 70 means
  // landing 64 minutes after the plan.
  const hasLanded = hasLeft && departure.landsAt + (late - wind) * MINUTE <= now;
  return { trouble, late, taxi, wind, hasLeft, hasLanded };
}

/**
 * The order matters. A cancelled flight never counts as having left, so it must be tested before
 * the waiting state. Returned and diverted flights show as such only after takeoff, and keep that
 * word after the landing time.
 */
function statusTextOf({ trouble, hasLeft, hasLanded }: ReturnType<typeof progressOf>) {
  if (trouble === 'cancelled') return '取消';
  if (!hasLeft) return '未起飞';
  if (trouble === 'returned') return '返航';
  if (trouble === 'diverted') return '备降';
  return hasLanded ? '已到达' : '已起飞';
}

/** Returns the airline's status of a flight. */
export function toStatus(departure: Departure, now = Date.now()): FlightStatusRecord {
  const { departDate, departTime, arrivalDate, arrivalTime, from, to, key, planeType } = departure;
  const progress = progressOf(departure, now);
  const { trouble, late, taxi, wind, hasLeft, hasLanded } = progress;
  const { ckiCounter, boardingGate, carousel } = groundServices(key);
  const [wifi, power, entertainment] = CABINS[planeType] ?? [];
  // These flights get no actual arrival time, because they did not land at the planned
  // destination.
  const isOffCourse = trouble === 'returned' || trouble === 'diverted';
  return {
    flightNo: departure.flightNo.slice(2),
    planeType,
    org: nameOf(from),
    dst: nameOf(to),
    deptTerminal: from.terminal,
    arrTerminal: to.terminal,
    planDepTime: clockAt(departDate, departTime),
    planArrTime: clockAt(arrivalDate, arrivalTime),
    expectedDeptTime: late ? clockAt(departDate, departTime, late) : undefined,
    expectedArrTime: late ? clockAt(arrivalDate, arrivalTime, late) : undefined,
    realDepTime: hasLeft ? clockAt(departDate, departTime, late + taxi) : undefined,
    realArrTime: hasLanded && !isOffCourse ? clockAt(arrivalDate, arrivalTime, late - wind) : undefined,
    status: statusTextOf(progress),
    checkinCounter: ckiCounter,
    boardIngGate: boardingGate,
    checkInTime: boardingGate && clockAt(departDate, departTime, late - 30).slice(11, 16),
    baggageCarousel: carousel,
    tailNo: boardingGate && `B-${Math.floor(seededRandom(`tail${key}`) * 9000) + 1000}`,
    wifi,
    power,
    entertainment,
  };
}

/**
 * Words without an entry, such as those for cancelled or diverted flights, are passed on
 * unchanged.
 */
const EXTERNAL_STATUS: Partial<Record<string, string>> = { 未起飞: '计划', 已起飞: '起飞', 已到达: '到达' };

/**
 * Leaves out every airport of the same city, including the place itself, and stays within the
 * country. Undefined if no other airport remains.
 */
const nearestTo = (place: Place) =>
  PLACES.filter(
    ({ cityCode, countryCode }) => cityCode !== place.cityCode && countryCode === place.countryCode,
  )
    .map(other => ({ other, away: kilometresBetween(place, other) }))
    .sort((one, next) => one.away - next.away)[0]?.other;

/** Returns the status from an external source, which also has the airport of diverted flights. */
export function toExternalStatus(departure: Departure, now = Date.now()): ExternalStatusRecord {
  // Both calls get the same time, so the status word and the alternate airport cannot disagree.
  const status = toStatus(departure, now);
  const { trouble, hasLeft } = progressOf(departure, now);
  const isElsewhere = hasLeft && (trouble === 'diverted' || trouble === 'returned');
  // A returned flight ends at its departure airport, a diverted one at the airport nearest to its
  // destination.
  const alternateAirport = isElsewhere
    ? trouble === 'returned'
      ? departure.from
      : nearestTo(departure.to)
    : undefined;
  // The alternate times are fixed offsets from the timetable and ignore the delay: a planned
  // departure at 08:05 gives 12:25. Only hours and minutes are kept, so a change of day is not
  // visible.
  const { departDate, departTime, arrivalDate, arrivalTime } = departure;
  return {
    ...status,
    status: EXTERNAL_STATUS[status.status ?? ''] ?? status.status,
    ...(alternateAirport &&
      bilingual(
        { alternateAirport: nameOf(alternateAirport).airportName },
        { alternateAirport: alternateAirport.english.cityName },
      )),
    deptAlternateTime: alternateAirport && clockAt(departDate, departTime, 260).slice(11, 16),
    destAlternateTime: alternateAirport && clockAt(arrivalDate, arrivalTime, 245).slice(11, 16),
  };
}
