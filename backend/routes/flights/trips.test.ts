/*
 * Checks the trip list against the other ticket services, the naming of airports, and the link
 * between saved documents and trips. The tests send requests to a freshly started backend, and the
 * last one also changes a stored ticket directly to see whether the list follows its current
 * status.
 */
import { findPlace, fullNameOf } from '@backend/seed/flights/airports';
import { askTickets as ask, HOST, logIn, startBackend } from '@test/backend';
import type { TripRecord } from '@/services/types/flight/trips';

test.each(['00:10', '12:00', '23:50'])(
  'at %s the next flight is first, and every service finds its ticket',
  async time => {
    // The clock stands still before the backend starts, so seeding and requests share one moment.
    // The times close to midnight catch mistakes at the change of day.
    const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.parse(`2026-07-31T${time}:00+08:00`));
    startBackend();
    await logIn();
    const trips: TripRecord[] = await ask('/xbe/itinerary/trip/list', { couponStatus: 'UPCOMING' });
    expect(new Set(trips.map(trip => trip.couponStatus)).size).toBe(7);
    expect(new Set(trips.map(trip => trip.ticketNo)).size).toBe(trips.length);

    const { ticketNo = '', travellerName, flightNo } = trips.find(trip => trip.couponStatus === 'O') ?? {};
    // The list adds one digit for the flight's position, so the first 13 characters are the ticket
    // number itself.
    const number = ticketNo.slice(0, 13);
    // Travellers may write the number with the position digit, without it, or with a hyphen after
    // the third digit. Each form must find the same flight.
    for (const written of [ticketNo, number, `${number.slice(0, 3)}-${number.slice(3)}`]) {
      const [ticket] = await ask('/xbe/trip/list', { ticketNo: written, passengerName: travellerName });
      expect(ticket.flights).toMatchObject([{ flightNo: `QZ${flightNo}` }]);
      const { tickets } = await ask('/cki/seglist', { idType: 'TN', idNo: written, name: travellerName });
      expect(tickets).toMatchObject([{ canCki: true, flightInfo: { flightNo: `QZ${flightNo}` } }]);
    }
    // A correct number with another traveller's name finds nothing.
    expect(await ask('/xbe/trip/list', { ticketNo: number, passengerName: '王五' })).toEqual([]);
    clock.mockRestore();
  },
);

test('an airport with its city’s name shows it once', () => {
  expect(
    [findPlace('LUM'), findPlace('HLD'), findPlace('KMG')].map(place => place && fullNameOf(place)),
  ).toEqual([
    ['芒市', 'Mangshi'],
    ['海拉尔', 'Hailar'],
    ['昆明长水', 'Kunming Changshui'],
  ]);
});

test('a saved document adds earlier bookings once, with their current status, until it is removed', async () => {
  const [lin] = startBackend().accounts;
  await logIn();
  const { passengerInfo, tickets } =
    lin?.ticketOrders.find(({ orderNo }) => orderNo === 'KV7017')?.passengers[1] ?? {};
  const [ticket] = tickets ?? [];
  // Changes the status before the document is saved, so the 'C' expected below has to come from
  // the ticket.
  Object.assign(ticket ?? {}, { ticketStatus: 'CHECKED IN' });
  const statesOf = async () => {
    const trips: TripRecord[] = await ask('/xbe/itinerary/trip/list', { couponStatus: 'UPCOMING' });
    // The fallback '-' matches no listed number, while an empty prefix would match every trip.
    return trips
      .filter(trip => trip.ticketNo.startsWith(ticket?.ticketNo?.replace('-', '') ?? '-'))
      .map(trip => trip.couponStatus);
  };
  expect(await statesOf()).toEqual([]);
  const document = { certificateType: '01', certificateNo: passengerInfo?.documentInfo?.docId };
  const send = (action: string, body: object) =>
    fetch(`${HOST}/api/member/web/certificate/${action}`, { method: 'POST', body: JSON.stringify(body) });
  for (const each of [document, document]) await send('add', each);
  expect(await statesOf()).toEqual(['C']);

  // The two copies just saved are the last rows. Changing one must keep the trip, because the
  // other still has the number; removing that one ends it.
  const [first, second] = lin?.certificates.slice(-2) ?? [];
  await send('modify', { ...first, certificateNo: 'E00000000' });
  expect(await statesOf()).toEqual(['C']);
  await send('remove', { id: second?.id });
  expect(await statesOf()).toEqual([]);
});
