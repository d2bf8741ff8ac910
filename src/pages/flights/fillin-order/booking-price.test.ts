/*
 * Tests how fares and extras add up to the price of a booking, and how fares are matched with
 * flights. Small builders fill in just the fields that a test needs and cast the result to the
 * full type. A table covers the totals, with undefined where a price is missing, and two more
 * tests cover extras and the pairing of legs.
 */
import type { ChosenPassenger, FillinOrder } from '@/components/flight/booking-records';
import type { PassengerType } from '@/services/types/codes';
import type { FlightBrand, FlightJourney, PassengerFarePrice } from '@/services/types/flight/search';
import { getBookingTotal, getPricedLegs } from './booking-price';

const price = (psgType: PassengerFarePrice['psgType'], fare: number, yq = 0, tax = 0) =>
  ({ psgType, price: fare, yq, tax }) as PassengerFarePrice;
/**
 * Per passenger: ADT 970 + 40 + 50 = 1060, CHD 730 + 20 = 750, GMJC 485 + 0 + 50 = 535. The case
 * of the baby needs INF to be absent.
 */
const FARE = {
  salePrices: [price('ADT', 970, 40, 50), price('CHD', 730, 20), price('GMJC', 485, 0, 50)],
} as FlightBrand;
/**
 * Has an entry for ADT but no amount. `pricesOf` drops it, so the total is undefined instead of
 * NaN.
 */
const UNPRICED = { salePrices: [{ psgType: 'ADT' }] } as FlightBrand;
const CENTS = { salePrices: [price('ADT', 0.1), price('CHD', 0.2)] } as FlightBrand;
const flight = (flightNo: string, moreFlights?: FlightJourney[]) =>
  ({ flightNo, moreFlights }) as FlightJourney;
const fly = (...types: PassengerType[]) =>
  types.map((passengerType, id): ChosenPassenger => ({ id, passengerType }));

test.each([
  ['a family', fly('ADT', 'CHD'), [FARE], undefined, 1060 + 750],
  ['a family on two flights', fly('ADT', 'CHD'), [FARE, FARE], undefined, 2 * (1060 + 750)],
  ['a disabled police officer', fly('ADT'), [FARE], 'POLICE', 535],
  ['cents, without the noise of binary fractions', fly('ADT', 'CHD'), [CENTS], undefined, 0.3],
  ['a passenger without a type', [{ id: 0 }], [FARE], undefined, 1060],
  ['no passengers', [], [FARE], undefined, 0],
  ['a baby without a fare', fly('ADT', 'INF'), [FARE], undefined, undefined],
  ['a fare without an amount', fly('ADT'), [UNPRICED], undefined, undefined],
  ['a flight without a fare', fly('ADT'), [FARE, undefined], undefined, undefined],
] as const)('the total for %s', (_, passengers, fares, ticketType, total) => {
  const legs = fares.map((fare, index) => ({ journey: flight(`QZ${index}`), fare }));
  // `toBe` compares exactly. 0.1 + 0.2 gives 0.30000000000000004, so the case with cents passes
  // only because the total is rounded.
  expect(getBookingTotal(legs, { passengers: [...passengers] }, ticketType)).toBe(total);
});

test('extras of passengers and of the order are part of the total', () => {
  const [passenger] = fly('ADT');
  const order: FillinOrder = {
    passengers: [{ ...passenger, anclProducts: [{ productType: 'CS', salePrice: 45, count: 2 }] }],
    anclProducts: [{ productType: 'XLJS', salePrice: 58, count: 1 }],
  };
  expect(getBookingTotal([{ journey: flight('QZ1'), fare: FARE }], order)).toBe(1060 + 90 + 58);
});

test('a missing outbound fare doesn’t shift the return fare', () => {
  const flights = {
    goFlightDetail: flight('QZ1', [flight('QZ2')]),
    backFlightDetail: flight('QZ3'),
  };
  // If the fares were joined into one list, QZ2 would get CENTS. Paired by direction, it stays
  // without a fare.
  const legs = getPricedLegs(flights, { goBrand: [FARE], backBrand: [CENTS] }, 'RT');
  expect(legs.map(({ journey, fare }) => [journey.flightNo, fare])).toEqual([
    ['QZ1', FARE],
    ['QZ2', undefined],
    ['QZ3', CENTS],
  ]);
});
