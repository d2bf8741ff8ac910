/*
 * Tests whether an existing order is recognized as the one for the booking at hand, and what a
 * booking becomes when it is turned into a request.
 */
import type { FlightOrder } from '@/services/types/flight/orders';
import { type FilledBooking, isOrderOf, toBookRequest } from './booking-request';

const booking = {
  tripType: 'OW',
  flightStore: { goFlightDetail: { flightNo: 'QZ5105' } },
  order: { passengers: [{ certificateNo: 'E81204476' }] },
} as FilledBooking;

test.each([
  [true, 'the same passenger', ['e8120 4476']],
  [true, 'a passenger without a document', [undefined]],
  [false, 'another passenger', ['E10000001']],
  [false, 'more passengers', ['E81204476', 'E10000001']],
])('returns %s for an unpaid order of %s', (isIt, _, documents) => {
  // Lower case and spaces don't prevent a match, and neither does a missing document number. A
  // different number or an additional passenger does.
  const passengers = documents.map(docId => ({ passengerInfo: { documentInfo: { docId } } }));
  const order = { goJourneys: [{ flightNo: 'QZ5105' }], passengers } as FlightOrder;
  expect(isOrderOf(order, booking)).toBe(isIt);
});

test('books a disabled soldier at the fare for soldiers, with the certificate', () => {
  const jjcInfo = { type: 'GM', idNo: '7' } as const;
  const brands = { goBrand: [], backBrand: [] };
  // The passenger has no type of its own, so the expected `GMJC` has to come from the rest of the
  // booking.
  const police = { ...booking, brands, ticketType: 'POLICE', order: { ...booking.order, jjcInfo } } as const;
  expect(toBookRequest(police, { totalPrice: 0 }).passengers).toMatchObject([
    { type: 'GMJC', documentInfo: { docID: 'E81204476', gmjcId: '7', gmjcType: 'GM' } },
  ]);
});
