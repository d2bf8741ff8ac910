/*
 * Finds journeys with one or two stops between two cities. `planConnections` picks the hubs,
 * `findWaysVia` builds the journeys leg by leg, and `connectionsBetween` caches the result as
 * flights with day offsets. Dates are only filled in on return, so the first date asked for
 * determines the plan of a route for all later ones.
 */
import { HOUR } from '@/utils/constants/durations';
import type { Place } from './airports';
import {
  type Departure,
  daysBetween,
  departOn,
  type Flight,
  flightsBetween,
  kilometresBetween,
} from './network';

const HUBS = [
  'KMG',
  'BJS',
  'SHA',
  'SIA',
  'CTU',
  'CAN',
  'CKG',
  'CGO',
  'WUH',
  'NKG',
  'HGH',
  'SZX',
  'TAO',
  'XMN',
];

/** This route has 200 connections, to test long lists. */
const LONG_LIST = { route: 'HRB-SYX', ways: 200 };

/** Connections with two stops, in addition to the direct flights. */
const LONG_WAYS: Record<string, string[]> = { 'BJS-KMG': ['SIA', 'CTU'] };

/**
 * Checks only that each leg has a flight, not that the times fit, so a route that passes can still
 * yield no journey.
 */
const connects = (cities: string[]) =>
  cities.every((city, index) => !index || flightsBetween(cities[index - 1] ?? '', city).length);

const isConnecting = ({ features, carrier }: Flight) =>
  carrier === 'QZ' && !features.includes('waiting') && !features.includes('businessOnly');

/** Returns the next connecting flights that the traveller can reach, earliest first. */
function nextFlights(before: Departure, to: string, choices: number) {
  const isAbroad = before.from.countryCode !== before.to.countryCode;
  // The day after arrival is needed for late landings: after 23:00, a flight at 06:30 is 7.5 hours
  // away and qualifies.
  return [0, 1]
    .flatMap(days =>
      flightsBetween(before.to.cityCode, to)
        .filter(flight => isConnecting(flight) && flight.from === before.to)
        .map(flight => departOn(flight, before.arrivalDate, days)),
    )
    .filter(({ leavesAt }) => {
      const hours = (leavesAt - before.landsAt) / HOUR;
      // Only the arriving leg decides: if it crossed a border, the stop takes at least two hours.
      return hours >= (isAbroad ? 2 : 1.25) && hours < 24;
    })
    .slice(0, choices);
}

export const travelTime = (legs: Departure[]) =>
  ((legs.at(-1)?.landsAt ?? 0) - (legs[0]?.leavesAt ?? 0)) / 60_000;

/** Returns connections via these cities, fastest first. */
function findWaysVia([from = '', second = '', ...later]: string[], date: string, choices = 1): Departure[][] {
  let ways = flightsBetween(from, second)
    .filter(isConnecting)
    .map(flight => [departOn(flight, date)]);
  for (const city of later) {
    // Journeys without an onward flight disappear here, because they map to an empty list.
    ways = ways.flatMap(legs =>
      legs.slice(-1).flatMap(last => nextFlights(last, city, choices).map(next => [...legs, next])),
    );
  }
  return ways.sort((one, other) => travelTime(one) - travelTime(other));
}

/** Returns the length via a hub relative to the direct distance. */
function detour(from: string, hub: string, to: string) {
  // The cast holds only if both legs exist, so call `connects` first.
  const [first, second] = [flightsBetween(from, hub)[0], flightsBetween(hub, to)[0]] as [Flight, Flight];
  // 1,200 km + 900 km instead of 1,500 km give 1.4, which is just too much for the limit below.
  return (first.kilometres + second.kilometres) / kilometresBetween(first.from, second.to);
}

function planConnections(from: string, to: string, date: string): Departure[][] {
  const route = `${from}-${to}`;
  const hubs = HUBS.filter(hub => connects([from, hub, to]))
    .map(hub => ({ hub, detour: detour(from, hub, to) }))
    .sort((one, other) => one.detour - other.detour);
  if (route === LONG_LIST.route) {
    return hubs.flatMap(({ hub }) => findWaysVia([from, hub, to], date, 9)).slice(0, LONG_LIST.ways);
  }
  if (flightsBetween(from, to).length) {
    const near = hubs.filter(hub => hub.detour < 1.4).slice(0, 6);
    const longWay = LONG_WAYS[route];
    return [
      ...near.flatMap(({ hub }) => findWaysVia([from, hub, to], date).slice(0, 1)),
      ...(longWay ? findWaysVia([from, ...longWay, to], date).slice(0, 1) : []),
    ];
  }
  // Without direct flights, the length of the detour only affects the order. Six hubs with three
  // journeys each give at most 18.
  if (hubs.length)
    return hubs.slice(0, 6).flatMap(({ hub }) => findWaysVia([from, hub, to], date).slice(0, 3));
  return ['KMG-BJS', 'BJS-KMG']
    .map(pair => [from, ...pair.split('-'), to])
    .filter(connects)
    .flatMap(cities => findWaysVia(cities, date).slice(0, 3));
}

/** Cached by route, because the timetable is the same every day. */
const plans = new Map<string, { flight: Flight; days: number }[][]>();

/** Returns the connecting flights of a day. */
export function connectionsBetween(from: Place, to: Place, date: string): Departure[][] {
  const route = `${from.cityCode}-${to.cityCode}`;
  let ways = plans.get(route);
  if (!ways) {
    ways = planConnections(from.cityCode, to.cityCode, date).map(legs =>
      legs.map(leg => ({ flight: leg, days: daysBetween(date, leg.departDate) })),
    );
    // Empty plans are stored too, so routes without connections aren't searched again.
    plans.set(route, ways);
  }
  return ways.map(legs => legs.map(({ flight, days }) => departOn(flight, date, days)));
}
