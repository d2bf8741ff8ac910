/*
 * Tests the flight search over HTTP against a backend that each test starts for itself. The tests
 * pass the shoppingKey and flightInfoKey of a list on to the detail requests and compare prices
 * between the endpoints. Where the backend's state matters, they keep the world that startBackend
 * returns, to look up fares in its sales or to sell seats by writing to them.
 */
import { today } from '@backend/seed/flights/fares';
import { findFare } from '@backend/seed/flights/journeys';
import { addDays } from '@backend/seed/flights/network';
import { HOST, startBackend } from '@test/backend';
import type { FlightBrand, FlightJourney, FlightSearchResult } from '@/services/types/flight/search';

/**
 * Lies in the future because past days have no flights to offer, as the last test shows. It is
 * computed once, so that searches, keys and sales name the same day.
 */
const DAY = addDays(today(), 12);

/**
 * Returns the whole envelope, not just resultData, because the tests of refusals read resultCode
 * and msg.
 */
async function ask(path: string, reqData: object) {
  const answer = await fetch(`${HOST}/api/tkt/xbe${path}`, {
    method: 'POST',
    body: JSON.stringify({ reqData }),
  });
  return answer.json();
}

/**
 * `wish` is spread last, so a test can override a default such as the date or the ticket type.
 */
async function search(org: string, dst: string, wish: object = {}): Promise<FlightSearchResult> {
  const query = { org, dst, depDate: DAY, tripType: 'OW', ticketType: 'memberActive', ...wish };
  return (await ask('/search/list', query)).resultData;
}

/**
 * Without brands this is Infinity, which equals no listed price, so a flight without fares fails
 * the comparison. International prices are compared with tax included.
 */
const lowest = (brands: FlightBrand[] = [], isInter = false) =>
  Math.min(...brands.map(({ price, priceIncludeTax = 0 }) => (isInter ? priceIncludeTax : price)));

test.each([
  ['BJS', 'SHA'],
  ['BJS', 'KMG'],
  ['PVG', 'PEK'],
  ['SHA', 'TYO'],
  ['WEH', 'DIG'],
  ['JZH', 'LON'],
])('from %s to %s calendar, list and fares have the same price', async (org, dst) => {
  const world = startBackend();
  const { shoppingKey, goJourney } = await search(org, dst);
  const calendar = await ask('/search/calendar', { org, dst, startDate: DAY, endDate: DAY, tripType: 'OW' });
  const prices = goJourney.map(({ minimaPrice = 0 }) => minimaPrice);
  // The calendar is asked for one day, so it has to return exactly one entry with the lowest price
  // of the list. It sends no ticket type because the calendar's default is the one that `search`
  // uses.
  expect(calendar.resultData).toEqual([{ depDate: DAY, minPrice: Math.min(...prices) }]);

  // The backend puts I_ in front of the key if one of the places lies abroad.
  const isInter = !!shoppingKey?.startsWith('I_');
  for (const { flightInfoKey, minimaPrice, lowCabinClass, moreFlights = [], realAirlineCode } of goJourney) {
    // Connections and flights operated by DQ take the plain detail request; the others take the
    // one with several offers.
    const isStandard = moreFlights.length > 0 || realAirlineCode === 'DQ';
    // A connection sends no cabin, so with this ticket type its legs aren't limited to economy and
    // can reach the price in the list.
    const query = { shoppingKey, flightInfoKey, cabinClass: moreFlights.length ? undefined : lowCabinClass };
    const detail: FlightJourney = (await ask(`/search/detail${isStandard ? '' : '.mulprice'}`, query))
      .resultData;
    const legs = [detail, ...(detail.moreFlights ?? [])];
    // The listed price is the sum of the cheapest fare of each leg: legs from 500 and 300 must be
    // listed at 800.
    expect(legs.reduce((sum, { brands }) => sum + lowest(brands, isInter), 0)).toBe(minimaPrice);
    for (const { flightNo, brands = [] } of legs) {
      for (const { pricePointUUID, price, cabinCode } of brands) {
        // The id of a price point must lead back to the same flight, booking class and price,
        // since the check request gets nothing but this id.
        const found = findFare(pricePointUUID, world.sales);
        expect(found).toMatchObject({ departure: { flightNo }, fare: { bookingClass: cabinCode, price } });
      }
    }
  }
});

test('disabled soldiers and police officers pay the price of the fare', async () => {
  startBackend();
  const { shoppingKey, goJourney } = await search('BJS', 'SHA', { ticketType: 'POLICE' });
  const { flightInfoKey } = goJourney[0] as FlightJourney;
  const { brands = [] }: FlightJourney = (await ask('/search/detail', { shoppingKey, flightInfoKey }))
    .resultData;
  // Makes sure that the loop below has several fares to compare.
  expect(brands.length).toBeGreaterThan(1);
  for (const { price, salePrices = [] } of brands)
    expect(salePrices.find(({ psgType }) => psgType === 'GMJC')?.price).toBe(price);
});

test('children pay at least half of the fare, also in business class', async () => {
  startBackend();
  const { shoppingKey, goJourney } = await search('BJS', 'SHA', { cabinClass: 'C' });
  for (const { flightInfoKey } of goJourney) {
    const query = { shoppingKey, flightInfoKey, cabinClass: 'C' };
    const { brands = [] }: FlightJourney = (await ask('/search/detail', query)).resultData;
    for (const { price, salePrices = [] } of brands) {
      const child = salePrices.find(({ psgType }) => psgType === 'CHD');
      // A missing child price is undefined and fails here too, so the test also proves that there
      // is one.
      expect(child?.price).toBeGreaterThanOrEqual(price / 2);
    }
  }
});

// The first entry is the ticket type and the rest are promo codes, so the third row searches for
// QYZK with ['AREAPKX25'] and the others with an empty list.
test.each([['POLICE'], ['UPGRADE'], ['QYZK', 'AREAPKX25']])(
  'a search for %s fares finds them on all flights, also on those with seat prices',
  async (ticketType, ...promoCodes) => {
    startBackend();
    const { shoppingKey, goJourney } = await search('BJS', 'KMG', { ticketType, promoCodes });
    for (const { flightInfoKey, minimaPrice, onePrice } of goJourney) {
      // The ticket type and promo code aren't sent again; the backend reads them from the
      // shoppingKey.
      const { brands }: FlightJourney = (await ask('/search/detail', { shoppingKey, flightInfoKey }))
        .resultData;
      // The app shows only seat prices for flights with `onePrice`.
      expect({ onePrice, price: lowest(brands) }).toEqual({ onePrice: false, price: minimaPrice });
    }
  },
);

test('sold seats are no longer offered, and neither are full flights', async () => {
  const world = startBackend();
  // A function, because the list has to be fetched again after the sales change.
  const flights = async () => (await search('BJS', 'SHA')).goJourney.map(({ flightNo }) => flightNo);
  // The id joins flight number, day and booking class with dots. Its first two parts are also the
  // key in world.sales.
  const pricePointUUIDs = [{ pricePointUUID: `QZ5137.${DAY}.R` }];
  const check = () => ask('/search/check', { goPriceInfo: { pricePointUUIDs } });
  expect(await check()).toMatchObject({ resultCode: 200 });

  // Two tickets use up class R on this flight, so the check refuses it, but the flight stays in
  // the list thanks to its other classes.
  world.sales[`QZ5137.${DAY}`] = { tickets: { R: 2 }, seats: [] };
  expect(await check()).toMatchObject({ msg: '该航班已售完，请选择其他航班' });
  expect(await flights()).toContain('QZ5137');

  // With two tickets sold in each of these five classes no fare is left, and the flight disappears
  // from the list.
  world.sales[`QZ5137.${DAY}`] = { tickets: { R: 2, M: 2, Y: 2, W: 2, C: 2 }, seats: [] };
  expect(await flights()).not.toContain('QZ5137');
});

test('a search includes return flights, and is empty without a route', async () => {
  startBackend();
  const back = { tripType: 'RT', backDate: addDays(DAY, 3) };
  const { goJourney, backJourney } = await search('BJS', 'KMG', back);
  expect(goJourney[0]).toMatchObject({ orgAirport: { cityName: '北京' }, departDate: DAY });
  expect(backJourney[0]).toMatchObject({ orgAirport: { cityName: '昆明' }, departDate: back.backDate });
  // A pair without flights gives empty lists in both directions instead of an error.
  expect(await search('BKK', 'SIN', back)).toMatchObject({ goJourney: [], backJourney: [] });
  expect(await search('BJS', 'SHA', { depDate: addDays(today(), -1) })).toMatchObject({ goJourney: [] });
});
