import type { Sort } from '@/components/flight/flight-list/sort-journeys';
import type { FlightBrand, FlightJourney } from '@/services/types/flight/search';
import { groupJourneys, returnsAfter } from './group-journeys';

const journey = (flightNo: string, departTime: string, more: Partial<FlightJourney> = {}) =>
  ({
    flightNo,
    airlineCode: flightNo.slice(0, 2),
    departDate: '2026-10-01',
    departTime,
    arrivalDate: '2026-10-01',
    ...more,
  }) as FlightJourney;
const numbers = (journeys: FlightJourney[]) => journeys.map(({ flightNo }) => flightNo).join(' ');

test.each<[Sort, string]>([
  [{ type: 'date', active: 'up' }, 'QZ1 QZ2 QZ3 DQ4'],
  [{ type: 'date', active: 'down' }, 'QZ3 QZ2 QZ1 DQ4'],
  [{ type: 'price', active: 'up' }, 'QZ2 QZ3 QZ1 DQ4'],
  [{ type: 'price', active: 'down' }, 'QZ1 QZ2 QZ3 DQ4'],
])('sorted by %j, our own direct flights come first: %s', (sort, directs) => {
  const later = [journey('SV9', '20:00')];
  const groups = groupJourneys(
    [
      journey('DQ4', '06:00', { minimaPrice: 100 }),
      journey('QZ2', '09:00', { minimaPrice: 300, tripTag: 'through journey' }),
      journey('SV5', '07:00', { minimaPrice: 100 }),
      journey('SV6', '07:00', { minimaPrice: 100, moreFlights: later }),
      journey('QZ3', '10:00', { minimaPrice: 300, moreFlights: [] }),
      journey('QZ1', '08:00', { minimaPrice: 500 }),
    ],
    sort,
  );
  expect(numbers(groups.directs)).toBe(directs);
  expect([numbers(groups.through), numbers(groups.transfers)]).toEqual(['QZ2', 'SV6']);
});

test('return flights leave after the outbound journey has landed, and match its hotel fare', () => {
  const outbound = journey('QZ1', '06:00', {
    arrivalTime: '08:00',
    moreFlights: [journey('QZ2', '09:00', { arrivalTime: '12:00' })],
  });
  const returns = [
    journey('QZ3', '11:00', { productTags: ['JJJ_TH'] }),
    journey('QZ4', '12:00', { productTags: ['JJJ_TH'] }),
    journey('QZ5', '12:01', { productTags: ['JJJ_TH'] }),
    journey('QZ6', '13:00'),
  ];
  const fare = (pricePointUUID: string) => [{ pricePointUUID } as FlightBrand];
  expect(numbers(returnsAfter(outbound, fare('1.Y'), returns))).toBe('QZ5 QZ6');
  expect(numbers(returnsAfter(outbound, fare('1.DQNHTB'), returns))).toBe('QZ5');
});
