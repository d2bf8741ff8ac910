/*
 * Checks the amounts that `getExpectedRefund` works out from a reply, the passengers and a coupon.
 * The helpers build just the fields a case needs, and `toMatchObject` ignores the amounts that a
 * case doesn't name.
 */
import type { OrderJourney, OrderPassenger, OrderTicket } from '@/services/types/flight/orders';
import type { RefundAmountReply, RefundCoupon } from '@/services/types/flight/refunds';
import { getExpectedRefund } from './expected-refund';

const journeys = [{ flightNo: 'QZ1' } as OrderJourney];
/**
 * Every ticket has 50 tax, so a price of 100 counts as 150 in the totals.
 */
const ticket = (price: number, ticketStatus = 'OPEN FOR USE') =>
  ({ flightNo: 'QZ1', ticketStatus, salePrice: { price, tax: 50 } }) as OrderTicket;
const adult = (...tickets: OrderTicket[]): OrderPassenger => ({ passengerInfo: { type: 'ADT' }, tickets });

/**
 * Without a coupon the option stays undefined. Otherwise it gets an id, so that cases name only
 * the amounts.
 */
const expect$ = (reply: RefundAmountReply, coupon?: Partial<RefundCoupon>, ...passengers: OrderPassenger[]) =>
  expect(getExpectedRefund(reply, { passengers, journeys, coupon: coupon && { id: 1, ...coupon } }));

// 100.1 + 50 and 200.2 + 50 make 400.3. The exchanged ticket at 999 must not appear.
test('each ticket counts with its own fare, and after a change only the valid ticket counts', () => {
  expect$({}, undefined, adult(ticket(100.1)), adult(ticket(999, 'EXCHANGED'), ticket(200.2))).toMatchObject({
    total: 400.3,
    fares: [{ lines: [{ count: 1 }, { count: 1 }] }],
  });
});

test('a passenger without a type counts as an adult', () => {
  expect$({}, undefined, { passengerInfo: {}, tickets: [ticket(100)] }).toMatchObject({ total: 150 });
});

// The meals merge to 30.1 + 60.2 = 90.3, and with the ticket's 150 the total is 240.3. The cash
// paid is 2 × 150 plus the 80 for extras.
test('extras count with their full price in the total, and without points in the amount paid', () => {
  const meal = { productCode: 'CS1', productName: '牛肉饭' };
  const details = [
    { ...meal, quantity: 1, price: 30.1 },
    { ...meal, quantity: 2, price: 60.2 },
  ];
  expect$(
    {
      orderAnclProducts: [{ productType: '餐食', money: 80, details }],
      cashPayInfo: [{ price: 150, quantity: 2 }],
      pointPayInfo: [{ price: 500, quantity: 2 }],
    },
    undefined,
    adult(ticket(100)),
  ).toMatchObject({
    extras: [{ products: [{ name: '牛肉饭', quantity: 3, price: 90.3 }] }],
    total: 240.3,
    paid: { cash: 380, point: 1000 },
  });
});

// A divided amount of 0 counts as given, and only null falls back to 80. The fee then adds up to
// 20 + 8 and the refund to 300 + 72. Unreadable text leaves just the ticket's own amounts.
test.each([
  ['{"dividePaidAmt":0,"actualPaidAmt":80}', { product: 0, paid: { cash: 0 }, refunded: { cash: 300 } }],
  [
    '{"dividePaidAmt":null,"actualPaidAmt":80,"feeAmt":8,"confirmRefundAmt":72}',
    { product: 80, paid: { cash: 80 }, withheld: { cash: 28 }, refunded: { cash: 372 } },
  ],
  ['not JSON', { product: 0, withheld: { cash: 20 } }],
])('the product that the ticket was exchanged for: %s', (boxRefundInfo, amounts) => {
  expect$({ boxRefundInfo, refundCash: 300, deductionMoney: 20 }).toMatchObject(amounts);
});

// The coupon's 50 in cash counts in both cases, but its 200 points only where points are refunded.
test.each([
  [1000, { cash: 350, point: 1200 }],
  [0, { cash: 350, point: 0 }],
])('a coupon adds to %d points', (refundPoint, refunded) => {
  expect$({ refundCash: 300, refundPoint }, { couponCash: 50, couponPoint: 200 }).toMatchObject({ refunded });
});
