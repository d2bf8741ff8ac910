import type { FlightOrder } from '@/services/types/flight/orders';
import { type FilledBooking, isOrderOf } from './booking-request';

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
  const passengers = documents.map(docId => ({ passengerInfo: { documentInfo: { docId } } }));
  const order = { goJourneys: [{ flightNo: 'QZ5105' }], passengers } as FlightOrder;
  expect(isOrderOf(order, booking)).toBe(isIt);
});
