import { arrivalDayMark, arrivalDayOffset, clockOf, dayLabelOf, type ShownFlight } from './journey';

const flight: ShownFlight = {
  flightNo: 'QZ5802',
  orgAirport: {},
  dstAirport: {},
  departDate: '2026-12-31',
  departTime: '23:10',
  arrivalDate: '2026-12-31',
  arrivalTime: '23:55',
};
const later = { ...flight, arrivalDate: '2027-01-01', arrivalTime: '01:30' };
const ordered = {
  ...flight,
  departDate: undefined,
  departTime: '2026-12-31T23:10:00',
  arrivalDate: undefined,
  arrivalTime: '2027-01-01T01:30:00',
};

test.each<[string, ShownFlight, number]>([
  ['the same day', flight, 0],
  ['the next day', later, 1],
  ['the next day, by its last leg', { ...flight, moreFlights: [flight, later] }, 1],
  ['the next day, in an order', ordered, 1],
])('a journey that arrives %s', (_, journey, days) => expect(arrivalDayOffset(journey)).toBe(days));

test('a flight over the date line lands a day earlier', () => {
  const earlier = { ...flight, arrivalDate: '2026-12-30' };
  expect([flight, later, earlier].map(arrivalDayMark)).toEqual(['', '+1', '-1']);
});

test('times of an order and of a search are formatted alike', () => {
  const times = ['23:10', ordered.departTime, '2026-12-31'];
  expect(times.map(clockOf)).toEqual(['23:10', '23:10', '']);
  expect([dayLabelOf('2026-12-31', '23:10'), dayLabelOf(undefined, ordered.departTime)]).toEqual([
    '12-31 周四',
    '12-31 周四',
  ]);
  expect(dayLabelOf(undefined, '23:10')).toBe('');
});
