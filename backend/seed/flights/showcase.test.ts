/*
 * Checks through the HTTP API that the seeded flights of tomorrow show each special case the app
 * can display. Most cases search a route, pick a flight by the end of its number and compare its
 * details with an expected fragment. The last two tests look at connections and seat maps.
 */
import { HOST, startBackend } from '@test/backend';
import type { FlightJourney } from '@/services/types/flight/search';
import type { SeatPriceTier, SeatRow } from '@/services/types/flight/seats';
import { today } from './fares';
import { addDays } from './network';

const DAY = addDays(today(), 1);

/**
 * Wraps the request in reqData and unwraps resultData. The status isn't checked, so a failed
 * request only shows up in the expectations that follow.
 */
async function ask(path: string, reqData: object) {
  const answer = await fetch(`${HOST}/api/tkt/xbe${path}`, {
    method: 'POST',
    headers: { 'accept-language': 'en' },
    body: JSON.stringify({ reqData }),
  });
  return (await answer.json()).resultData;
}

const search = (org: string, dst: string) =>
  ask('/search/list', { org, dst, depDate: DAY, tripType: 'OW', ticketType: 'memberActive' });

/**
 * Matches an array in which at least one element has these properties. Other elements and
 * properties are ignored, and calls can be nested.
 */
const has = (record: object) => expect.arrayContaining([expect.objectContaining(record)]);

// The number is added to the first flight number of both routes: 17 stands for the flights ending
// in 5117 and 5217.
test.each([
  ['offers to book', 3, { journeys: has({ promoCode: '', canBook: true }) }],
  ['offers to qualify for', 3, { journeys: has({ promoCode: 'ZXRZHYJ', canBook: false }) }],
  ['a fare for certified members', 5, { brands: has({ userLevel: 'LEVEL:1' }) }],
  ['seats for sale', 7, { onePrice: true, closeOnePrice: false }],
  ['seats listed like fares', 9, { onePrice: true, closeOnePrice: true }],
  ['the parent carrier on board', 11, { airlineCode: 'QZ', realAirlineCode: 'DQ' }],
  ['a ticket of the parent carrier', 13, { airlineCode: 'DQ', realAirlineCode: 'DQ' }],
  ['a waiting list', 15, { showWait: true }],
  ['a hotel', 17, { brands: has({ promoCode: 'UHT', pricePointUUID: expect.stringContaining('UHT') }) }],
  ['a stop', 21, { stopInfos: [{ cityName: 'Zhengzhou', airportName: 'Xinzheng', time: 45 }] }],
  ['a free meal', 25, { sendmeal: true, brands: has({ anclProducts: has({ promotionCode: 'D12' }) }) }],
  ['offers within an offer', 27, { journeys: has({ journeys: has({ promoCode: 'PL13' }) }) }],
  ['its best price in another cabin', 29, { lowCabinClass: 'W' }],
  ['a package', 35, { brands: has({ packageProducts: has({ productType: 'DB' }) }) }],
  ['two seats left', 37, { brands: has({ remaindNum: '2' }) }],
  ['business class alone', 39, { cabinClassPrices: [{ cabinClass: 'C', cabinClassName: 'Business' }] }],
])('every day there is a flight with %s', async (_, number, expected) => {
  startBackend();
  for (const [city, first] of [
    ['SHA', 5100],
    ['KMG', 5200],
  ] as const) {
    const { shoppingKey, goJourney } = await search('BJS', city);
    const journey = goJourney.find(({ flightNo }: FlightJourney) => flightNo.endsWith(`${first + number}`));
    // Details are requested for the cabin with the lowest price, which the search result names. If
    // no flight has the number, this line throws and the case fails.
    const { flightInfoKey, lowCabinClass: cabinClass } = journey;
    const detail = await ask('/search/detail.mulprice', { shoppingKey, flightInfoKey, cabinClass });
    expect(detail).toMatchObject(expected);
    // The request asks for English, so a single Chinese character means that a text has no
    // translation.
    expect(JSON.stringify(detail)).not.toMatch(/\p{Script=Han}/u);
  }
});

test('every day there are connections, under one ticket or for one price, and a long list', async () => {
  startBackend();
  const { goJourney } = await search('BJS', 'KMG');
  const connections = goJourney.filter(({ moreFlights }: FlightJourney) => moreFlights?.length);
  expect(connections).toEqual(has({ tripTag: 'through journey' }));
  expect(connections).toEqual(has({ joinPrice: true }));
  expect(connections).toEqual(has({ moreFlights: [expect.anything(), expect.anything()] }));
  expect((await search('HRB', 'SYX')).goJourney).toHaveLength(200);
});

test('flights with seat prices have one for each seat, and some flights have no seat map', async () => {
  startBackend();
  const { airModel, seatPrices } = await ask('/search/cabins', { flightInfoKey: `QZ5107.${DAY}` });
  const codes = seatPrices.map(({ seatSaleRule }: SeatPriceTier) => seatSaleRule);
  for (const { rowInfo } of airModel.cabinModels) {
    // Skips the spacer at the emergency exits, which has row index -1 and no seats to read.
    for (const { seats } of rowInfo.filter(({ rowIndex }: SeatRow) => rowIndex > 0)) {
      // Seats of a row share one price tier, so the first stands for the row.
      expect(codes).toContain(seats[0].seatSaleRule);
    }
  }
  const seatMap = (flightNo: string) => ask('/flight/seatMap', { flightInfoKey: `${flightNo}.${DAY}` });
  expect(await seatMap('QZ5103')).toHaveProperty('airModel');
  expect(await seatMap('QZ5119')).not.toHaveProperty('airModel');
});
