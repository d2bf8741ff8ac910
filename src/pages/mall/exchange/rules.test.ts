import type { FlightJourney, PassengerFarePrice } from '@/services/types/flight/search';
import type { Exchange } from './exchange';
import { arrivalsFrom } from './flight-pass/routes';
import { termsOf } from './flight-terms';
import { columnsOf, totalOf } from './pre-order/price';
import { daysOf } from './search-flights';

const city = (cityCode3: string) => ({ cityCode3, cityNameCn: cityCode3 });
const flight = (more: Partial<FlightJourney>) => more as FlightJourney;
const exchange = (more: Partial<Exchange>): Exchange => ({
  orderId: '1',
  kind: 'RANDOM_PRODUCT',
  info: {},
  ...more,
});

test('all routes from a city can be chosen, however many the pass lists', () => {
  const tripInfoList = [
    { departCity: city('KMG'), arriveCityList: [city('LJG')] },
    { departCity: city('SHA'), arriveCityList: [city('KMG')] },
    { departCity: city('KMG'), arriveCityList: [city('SYX'), {}] },
  ];
  expect(arrivalsFrom({ tripInfoList }, 'KMG').map(({ cityCode3 }) => cityCode3)).toEqual(['LJG', 'SYX']);
});

test('the days back begin with a flight after the landing of the last leg', () => {
  const backTimes = ['2027-01-08 09:00', '2027-01-08 21:00', '2027-01-09 07:00', '2027-01-09 12:00'];
  const last = flight({ arrivalDate: '2027-01-08', arrivalTime: '21:00' });
  const go = flight({ arrivalDate: '2027-01-08', arrivalTime: '08:00', moreFlights: [last] });
  expect(daysOf(exchange({ go, backTimes }))).toEqual(['2027-01-09']);
});

test.each<[string, Partial<Exchange>, number]>([
  ['a box has paid for its fare', {}, 2 * 70 + 10],
  [
    'one that was drawn by lot pays it',
    { info: { itemBusinessSubType: 'CJ', useFareCode: true } },
    3 * 99 + 150,
  ],
  ['a pass pays what its fare says', { kind: 'FLY_FREELY' }, 3 * 99 + 150],
])('%s', (_, more, total) => {
  const salePrices: PassengerFarePrice[] = [
    { psgType: 'ADT', price: 99, tax: 50, yq: 20 },
    { psgType: 'CHD', price: 99, tax: 0, yq: 10 },
  ];
  const go = flight({ brands: [{ pricePointUUID: 'A', price: 99, salePrices }] });
  const people = (['ADT', 'CHD', 'ADT'] as const).map(passengerType => ({ passengerType }));
  expect(totalOf([go], people, columnsOf(exchange(more)))).toBe(total);
});

test('a seat tells what it includes', () => {
  const rule = { cabins: ['G', 'Y'], mealIncluded: true, handLuggageIncluded: true, handLuggage: 1 };
  const baggage = { checkedLuggageIncluded: true, checkedLuggage: 20, checkedLuggageUnit: 'WEIGHT' } as const;
  expect(termsOf('DQ', { ...rule, ...baggage })).toEqual([
    'Dastrel实际承运；G,Y舱；',
    '含正餐或小食',
    '含免费托运行李20KG；含手提行李1件',
  ]);
  expect(termsOf('XX', rule)).toEqual([]);
});
