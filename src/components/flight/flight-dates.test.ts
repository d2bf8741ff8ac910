import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import type { FlightJourney } from '@/services/types/flight/search';
import {
  checkBackFlight,
  checkSeatEnough,
  getDaysAround,
  getSearchFlightDate,
  getTodayOtherDate,
  transparentTime,
} from './flight-dates';

const inDays = (days: number) => format(addDays(new Date(), days), 'yyyy-MM-dd');

test.each([
  [0, '0m'],
  [59, '59m'],
  [60, '1h'],
  [61, '1h1m'],
  [120, '2h0m'],
])('%i minutes are %s', (minutes, text) => {
  expect(transparentTime(minutes)).toBe(text);
});

test.each([
  [30, 7],
  [1, 1],
  [-1, -1],
])('the date strip for the day in %i days has it at index %i', (days, place) => {
  const dates = getSearchFlightDate(inDays(days));
  expect(dates).toHaveLength(15);
  expect(dates.indexOf(inDays(days))).toBe(place);
});

test.each([
  [30, 15],
  [3, 11],
  [0, 8],
])('a week around the day in %i days has %i days', (days, count) => {
  expect(getDaysAround(inDays(days))).toHaveLength(count);
});

test('today and the next two days have names, later days a weekday', () => {
  expect([0, 1, 2].map(days => getTodayOtherDate(inDays(days)))).toEqual(['今天', '明天', '后天']);
  expect(getTodayOtherDate(inDays(3))).toMatch(/^周/);
});

test.each([
  ['11:59', true],
  ['12:00', false],
  ['08:00', true],
])('a return at %s after a connection that lands at 10:00 is too early: %s', (departTime, tooEarly) => {
  const day = { departDate: '2026-10-01', arrivalDate: '2026-10-01' };
  const landing = { ...day, arrivalTime: '10:00' };
  const outbound = { ...day, arrivalTime: '06:00', moreFlights: [landing] } as FlightJourney;
  expect(checkBackFlight(outbound, { ...day, departTime } as FlightJourney)).toBe(tooEarly);
});

test.each([
  ['Y,B', 9, true],
  ['B', 2, true],
  ['B', 3, false],
  ['L', 1, false],
  ['X', 1, false],
])('class %s has enough seats for %i passengers: %s', (codes, count, enough) => {
  const cabins = [
    { code: 'Y', quantity: 'A' },
    { code: 'B', quantity: '2' },
    { code: 'L', quantity: 'L2' },
  ];
  expect(checkSeatEnough(codes, { cabins }, count)).toBe(enough);
});
