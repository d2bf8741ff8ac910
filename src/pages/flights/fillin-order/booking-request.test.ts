import type { FlightOrder } from '@/services/types/flight/orders';
import { type FilledBooking, isOrderOf } from './booking-request';

const booking = {
  tripType: 'OW',
  flightStore: { goFlightDetail: { flightNo: 'QZ5105' } },
  order: { passengers: [{ certificateNo: 'E81204476' }] },
} as FilledBooking;

test.each([
  [true, 'the same passenger', ['e8120 4476']],
  [true, 'whom it names without a document', [undefined]],
  [false, 'somebody else', ['E10000001']],
  [false, 'more people', ['E81204476', 'E10000001']],
])('says %s when an order that waits is for %s', (isIt, _, documents) => {
  const passengers = documents.map(docId => ({ passengerInfo: { documentInfo: { docId } } }));
  const order = { goJourneys: [{ flightNo: 'QZ5105' }], passengers } as FlightOrder;
  expect(isOrderOf(order, booking)).toBe(isIt);
});
