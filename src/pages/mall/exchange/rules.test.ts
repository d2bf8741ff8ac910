/*
 * Tests the rules of the exchange pages: which cities and dates can be chosen, what is left to pay
 * and how the terms of a seat read. Small helpers build partial objects, so each test spells out
 * just the fields its rule depends on.
 */
import type { FlightJourney, PassengerFarePrice } from '@/services/types/flight/search';
import type { Exchange } from './exchange';
import { arrivalsFrom } from './flight-pass/routes';
import { termsOf } from './flight-terms';
import { columnsOf, totalOf } from './pre-order/price';
import { daysOf } from './search-flights';

const city = (cityCode3: string) => ({ cityCode3, cityNameCn: cityCode3 });
/**
 * The cast allows missing fields. Code under test that starts to read another field gets undefined
 * here, not a type error.
 */
const flight = (more: Partial<FlightJourney>) => more as FlightJourney;
const exchange = (more: Partial<Exchange>): Exchange => ({
  orderId: '1',
  kind: 'RANDOM_PRODUCT',
  info: {},
  ...more,
});

test('all routes from a city can be chosen, even if the pass lists the city several times', () => {
  const tripInfoList = [
    { departCity: city('KMG'), arriveCityList: [city('LJG')] },
    { departCity: city('SHA'), arriveCityList: [city('KMG')] },
    { departCity: city('KMG'), arriveCityList: [city('SYX'), {}] },
  ];
  // KMG is listed first and third, so the cities of both entries are joined in that order. The
  // entry {} has no city and is dropped.
  expect(arrivalsFrom({ tripInfoList }, 'KMG').map(({ cityCode3 }) => cityCode3)).toEqual(['LJG', 'SYX']);
});

test('return dates start after the last leg of the outbound flight has landed', () => {
  const travelDateList = ['2027-01-08', '2027-01-09', '2027-01-10'];
  const backTimes = ['2027-01-10 07:00', '2027-01-08 09:00', '2027-01-08 21:00', '2027-01-09 12:00'];
  const last = flight({ arrivalDate: '2027-01-08', arrivalTime: '21:00' });
  const go = flight({ arrivalDate: '2027-01-08', arrivalTime: '08:00', moreFlights: [last] });
  // The last leg lands on 2027-01-08 at 21:00. A return at 09:00 is too early and one at exactly
  // 21:00 doesn't count either, so the 8th drops out. The result follows the order of
  // travelDateList, although backTimes starts with the 10th.
  expect(daysOf(exchange({ info: { travelDateList }, go, backTimes }))).toEqual(['2027-01-09', '2027-01-10']);
});

// Two ADT pay 50 + 20 = 70 each and one CHD pays 0 + 10, which makes 150. With the fare, 3 * 99 =
// 297 is added, which makes 447.
test.each<[string, Partial<Exchange>, number]>([
  ['a box includes the fare', {}, 2 * 70 + 10],
  [
    'a box drawn by lot doesn’t include the fare',
    { info: { itemBusinessSubType: 'CJ', useFareCode: true } },
    3 * 99 + 150,
  ],
  ['a pass doesn’t include the fare', { kind: 'FLY_FREELY' }, 3 * 99 + 150],
])('%s', (_, more, total) => {
  const salePrices: PassengerFarePrice[] = [
    { psgType: 'ADT', price: 99, tax: 50, yq: 20 },
    { psgType: 'CHD', price: 99, tax: 0, yq: 10 },
  ];
  const go = flight({ brands: [{ pricePointUUID: 'A', price: 99, salePrices }] });
  const passengers = (['ADT', 'CHD', 'ADT'] as const).map(passengerType => ({ passengerType }));
  expect(totalOf([go], passengers, columnsOf(exchange(more)))).toBe(total);
});

test('the terms of a seat list the airline, the meal and the baggage', () => {
  const rule = { cabins: ['G', 'Y'], mealIncluded: true, handLuggageIncluded: true, handLuggage: 1 };
  const baggage = { checkedLuggageIncluded: true, checkedLuggage: 20, checkedLuggageUnit: 'WEIGHT' } as const;
  // The WEIGHT unit turns the checked luggage of 20 into 20KG, while hand luggage is counted in
  // pieces.
  expect(termsOf('DQ', { ...rule, ...baggage })).toEqual([
    'Dastrel实际承运；G,Y舱；',
    '含正餐或小食',
    '含免费托运行李20KG；含手提行李1件',
  ]);
  // The list is empty here although the rule includes a meal and hand luggage.
  expect(termsOf('XX', rule)).toEqual([]);
});
