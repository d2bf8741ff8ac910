import type { OrderJourney, OrderTicket } from '@/services/types/flight/orders';
import { getRefundAmounts } from './refund-amounts';

const journey = { flightNo: 'QZ1' } as OrderJourney;
const ticket = (price: number, fields: Partial<OrderTicket> = {}): OrderTicket => ({
  flightId: 1,
  flightNo: 'QZ1',
  refundId: 7,
  salePrice: { psgType: 'ADT', price, tax: 50 },
  payInfo: { cash: price + 50 },
  refundInfo: { cash: price },
  ...fields,
  pricePointUUID: '',
});

function amountsOf(...tickets: OrderTicket[]) {
  const passengers = tickets.map(each => ({ passengerInfo: {}, tickets: [each] }));
  // A text here, but a number in the answer, because it comes from an address.
  return getRefundAmounts({ passengers }, '7', [journey]);
}

test('each ticket counts with its own fare to the cent, and tickets of other refunds don’t count', () => {
  const amounts = amountsOf(ticket(100.1), ticket(200.2), ticket(200.2), ticket(999, { refundId: 8 }));
  expect(amounts.fares[0]?.lines.map(({ count, amounts: [price] }) => [count, price?.[1]])).toEqual([
    [1, 100.1],
    [2, 200.2],
  ]);
  expect(amounts).toMatchObject({
    total: 650.5,
    paid: { cash: 650.5 },
    refunded: { cash: 500.5 },
    withheld: { cash: 150 },
  });
});

test('a fee for an earlier change is neither refunded nor kept', () => {
  const changed = ticket(500, {
    salePrice: { psgType: 'ADT', price: 500, changeFee: 30 },
    payInfo: { cash: 530 },
    refundInfo: { cash: 400 },
  });
  expect(amountsOf(changed)).toMatchObject({
    total: 530,
    changeFees: 30,
    paid: { cash: 500 },
    withheld: { cash: 100 },
    deductions: [{ cash: 100 }],
  });
});

test('a replaced ticket has no price, but counts as paid', () => {
  expect(amountsOf(ticket(300, { ticketStatus: 'EXCHANGED' }))).toMatchObject({
    total: 0,
    paid: { cash: 350 },
    refunded: { cash: 300 },
  });
});

test('points, coupons and extras', () => {
  const insurance = {
    productType: 'BX' as const,
    productCode: 'BX1',
    productName: '航意险',
    salePrice: 30,
    count: 1,
  };
  const insured = (salePrice = 30) =>
    ticket(400, {
      payInfo: { cash: 400, point: 500 },
      refundInfo: { cash: 350, point: 300, refundCouponCash: 50 },
      orderAnclProducts: [
        { ...insurance, salePrice, refundId: 7, payInfo: { cash: salePrice }, refundInfo: { cash: 0 } },
        { ...insurance, productType: 'CS' as const },
      ],
    });
  expect(amountsOf(insured(), insured(), insured(20.5))).toMatchObject({
    insurance: {
      money: 80.5,
      details: [
        { salePrice: 30, count: 2 },
        { salePrice: 20.5, count: 1 },
      ],
    },
    others: { money: 0 },
    withheld: { cash: 230.5, point: 600 },
    offset: { cash: 150, point: 0 },
    deductions: [
      { name: undefined, cash: 150, point: 600 },
      { name: '航意险', cash: 30 },
      { name: '航意险', cash: 30 },
      { name: '航意险', cash: 20.5 },
    ],
  });
});
