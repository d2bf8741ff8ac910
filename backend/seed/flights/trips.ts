/*
 * Creates the booked trips of a sample traveller and keeps their status in line with the clock.
 * book turns a flight number and a day offset into a departure, and toTrip flattens that with the
 * ticket into a record. createTrips collects today's, coming and past trips once, while tripsNow
 * works out the current status from the departure time and the daily disruptions.
 */
import type { CabinClass } from '@/services/types/flight/search';
import type { TripCouponStatus } from '@/services/types/flight/trips';
import { dayIn } from '../china-time';
import { fullNameOf, type Place } from './airports';
import { withTaxes } from './brands';
import { fullFare } from './fares';
import { type Departure, departOn, findFlight } from './network';
import { disruptionOf } from './operations';

/** One flight of a ticket. */
export interface BookedTrip {
  /** Without the airline code. */
  flightNo: string;
  planeType: string;
  /** 13 digits. */
  ticketNo: string;
  pnrCode: string;
  travellerName: string;
  status: TripCouponStatus;
  /** Local date: "yyyy-MM-dd". */
  departDate: string;
  departTime: string;
  arrivalTime: string;
  /**
   * Milliseconds since the epoch, comparable with Date.now(). The other times are for display.
   */
  departsAt: number;
  minutes: number;
  cabin: CabinClass;
  fare: number;
  tax: number;
  org: TripPlace;
  dst: TripPlace;
}

interface TripPlace {
  airportCode: string;
  cityName: string;
  /** Including the city. */
  airportName: string;
  terminal: string;
  english: { cityName: string; airportName: string };
}

export function toTripPlace(place: Place): TripPlace {
  const { airportCode, cityName, terminal, english } = place;
  const [airportName, englishName] = fullNameOf(place);
  return {
    airportCode,
    cityName,
    airportName,
    terminal,
    english: { cityName: english.cityName, airportName: englishName },
  };
}

/** Formats minutes as "1h50m". */
export const hoursAndMinutes = (minutes = 0) =>
  [Math.floor(minutes / 60) && `${Math.floor(minutes / 60)}h`, minutes % 60 && `${minutes % 60}m`]
    .filter(Boolean)
    .join('');

/**
 * What the departure can't tell: the ticket itself, its traveller and its price.
 */
type Ticket = Pick<
  BookedTrip,
  'ticketNo' | 'pnrCode' | 'travellerName' | 'status' | 'cabin' | 'fare' | 'tax'
>;

export const toTrip = (departure: Departure, ticket: Ticket): BookedTrip => ({
  ...ticket,
  flightNo: departure.flightNo.slice(2),
  planeType: departure.planeType,
  departDate: departure.departDate,
  departTime: departure.departTime,
  arrivalTime: departure.arrivalTime,
  departsAt: departure.leavesAt,
  minutes: departure.minutes,
  org: toTripPlace(departure.from),
  dst: toTripPlace(departure.to),
});

function book(travellerName: string, number: string, days: number, status: TripCouponStatus): BookedTrip {
  const flight = findFlight(`QZ${number}`);
  // The numbers come from the tables below, so one that is missing from the network stops the
  // creation of the trips at once.
  if (!flight) throw new Error(`no flight ${number}`);
  const departure = departOn(flight, dayIn(days));
  // Differs for each flight and day used here: offsets run from -522 to 34, which is less than the
  // step of 1000 between flight numbers. Flight 5918 with offset 1 gives 5918501. Ticket number
  // and booking code derive from it and need no stored counter.
  const serial = Number(number) * 1000 + days + 500;
  const price = fullFare(departure);
  return toTrip(departure, {
    ticketNo: `638${String(2_400_000_000 + serial * 97).slice(0, 10)}`,
    pnrCode: (serial * 7919).toString(36).slice(-6).toUpperCase().padStart(6, 'N'),
    travellerName,
    status,
    cabin: 'Y',
    fare: price,
    tax: withTaxes(departure, { price }) - price,
  });
}

/** Lin's next flights. Some are for other travellers. */
const UPCOMING: [flightNo: string, days: number, status: TripCouponStatus, travellerName?: string][] = [
  ['5918', 1, 'C', '林建国'],
  ['5802', 1, 'O'],
  ['5801', 5, 'O'],
  ['6021', 15, 'R'],
  ['6021', 16, 'O'],
  ['6022', 20, 'E'],
  ['6022', 21, 'O'],
  ['5807', 34, 'V'],
];

/** Past round trips, latest first. */
const ROUND_TRIPS = [
  '5918 5917',
  '5802 5801',
  '5695 5696',
  '5807 5808',
  '5833 5834',
  '6021 6022',
  '5741 5742',
];

function createPast(travellerName: string): BookedTrip[] {
  // Trips start 34 days apart, the first one 12 days ago with its return 10 days ago. The return
  // comes before the outbound flight because the list runs from latest to earliest. Two flights
  // get another status as examples.
  return Array.from({ length: 16 }, (_, index) => {
    const [there = '', back = ''] = (ROUND_TRIPS[index % ROUND_TRIPS.length] ?? '').split(' ');
    const daysAgo = 12 + index * 34;
    return [
      book(travellerName, back, 10 - daysAgo, index === 4 ? 'E' : 'F'),
      book(travellerName, there, -daysAgo, index === 7 ? 'R' : 'F'),
    ];
  }).flat();
}

/** Returns today's flights: one in the air and one that has arrived. */
function createToday(travellerName: string): BookedTrip[] {
  // Yesterday is included because a late flight can still be in the air after midnight. After
  // sorting, the last entry is the latest departure.
  const left = [-1, 0]
    .flatMap(day =>
      ROUND_TRIPS.flatMap(pair => pair.split(' ')).map(number => book(travellerName, number, day, 'F')),
    )
    .filter(({ departsAt }) => departsAt < Date.now())
    .sort((one, other) => one.departsAt - other.departsAt);
  // At night it has landed as well, but stays in this state as an example.
  const flying = left.pop();
  // The flying trip has already been removed from the list, so it can't appear twice.
  const [arrived] = left.filter(trip => trip.departsAt + trip.minutes * 60_000 < Date.now()).slice(-1);
  return [arrived, flying && { ...flying, status: 'L' as const }].filter(trip => !!trip);
}

/**
 * A number rather than a boolean, so that sorting can subtract two results.
 */
export const isOver = ({ status }: BookedTrip) => Number('FRVE'.includes(status));

/** Updates the status of departed flights. Finished trips come last. */
export const tripsNow = (trips: BookedTrip[], now = Date.now()) =>
  trips
    .map((trip): BookedTrip => {
      // Cancelled flights never leave, so their trips keep the status they had.
      const hasLeft = trip.departsAt <= now && disruptionOf(trip) !== 'cancelled';
      if (!'OC'.includes(trip.status) || !hasLeft) return trip;
      // A flight of 110 minutes is L an hour after departure and F after two hours. The stored
      // trip isn't changed; the result is a copy.
      return { ...trip, status: trip.departsAt + trip.minutes * 60_000 > now ? 'L' : 'F' };
    })
    .sort((one, other) => isOver(one) - isOver(other));

/** Creates the trips of a frequent flyer. The next flight comes first, finished ones last. */
export const createTrips = (travellerName: string) => ({
  upcoming: [
    ...createToday(travellerName),
    ...UPCOMING.map(([flightNo, days, status, name = travellerName]) => book(name, flightNo, days, status)),
  ].sort((one, other) => isOver(one) - isOver(other)),
  past: createPast(travellerName),
});
