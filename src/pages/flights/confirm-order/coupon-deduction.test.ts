/*
 * Checks the coupon arithmetic in two stages. The table gives `getDeduction` fixed unit prices and
 * compares the result exactly, covering both discount methods, the cap at the unit price and
 * coupons without effect. The last test checks how `getCouponBase` finds those unit prices in the
 * passengers and tickets of a payment.
 */
import type { CouponService } from '@/services/types/codes';
import type { FlightOrderCoupon } from '@/services/types/flight/payments';
import { getCouponBase, getDeduction } from './coupon-deduction';
import type { DuePassenger, DueTicket } from './order-payment';

/**
 * The five prices differ, so an uncapped 500 or a wrongly chosen price would show in the result.
 */
const BASE = { ticket: 1234, meal: 45.5, checkBaggage: 88, jhsc: 200, djksc: 300 };

const coupon = (
  productType: CouponService,
  discountMethodDict: 'DEDUCTION' | 'DISCOUNT',
  fee?: number,
): FlightOrderCoupon => ({
  id: 1,
  productType,
  discount: { discountMethodDict, discountValue: { fee } },
});

// Each row overrides `BASE` where needed. For 9.5 on a fare of 1230, the share is 1000 - 950 = 50,
// which makes 61.5 yuan and rounds up to 62. For 9.9 on 50, the exact half yuan must become 1.
test.each<[string, FlightOrderCoupon, Partial<typeof BASE>, number]>([
  ['85% of a fare', coupon('PLANE_TICKET', 'DISCOUNT', 8.5), {}, 185],
  ['95% of a fare, halves up', coupon('PLANE_TICKET', 'DISCOUNT', 9.5), { ticket: 1230 }, 62],
  ['a hundredth, which binary numbers miss', coupon('PLANE_TICKET', 'DISCOUNT', 9.9), { ticket: 50 }, 1],
  ['a voucher, to the cent', coupon('MEALS', 'DISCOUNT', 0), {}, 45.5],
  ['more than the meal costs', coupon('MEALS', 'DEDUCTION', 300), {}, 45.5],
  ['a part of the baggage', coupon('CHECK_BAGGAGE', 'DEDUCTION', 30), {}, 30],
  ['an upgrade by chance', coupon('UPGRADE_CLASS', 'DEDUCTION', 500), {}, 200],
  ['an upgrade at the gate', coupon('GATE_UPGRADE', 'DEDUCTION', 500), {}, 300],
  ['nothing of an order: it is for refunds', coupon('RETURN_TICKET', 'DEDUCTION', 200), {}, 0],
  ['nothing, without a discount', { id: 1, productType: 'MEALS' }, {}, 0],
])('a coupon takes off %s', (_, data, base, amount) =>
  expect(getDeduction(data, { ...BASE, ...base })).toBe(amount),
);

test('coupons apply to one unit of the first passenger, and not to paid fares', () => {
  // Every extra has a count of 2, so a base that multiplied by the count would fail the
  // expectations below.
  const ticket = (status: DueTicket['status'], meals: number[]): DueTicket => ({
    flightId: 1,
    flightNo: 'QZ5802',
    pricePointUUID: '',
    status,
    isDue: status === 'BOOKED',
    salePrice: { price: 900, yq: 50 },
    orderAnclProducts: meals.map(salePrice => ({ productType: 'CS', salePrice, count: 2 })),
  });
  const passenger = (...tickets: DueTicket[]): DuePassenger => ({ passengerInfo: {}, tickets });
  const base = (...passengers: DuePassenger[]) => getCouponBase(passengers);
  // The free meal is passed over, and the first one with a price sets the base.
  expect(base(passenger(ticket('BOOKED', [0, 48])))).toMatchObject({ ticket: 900, meal: 48 });
  expect(base(passenger(ticket('TICKETED', [45])))).toMatchObject({ ticket: 0, meal: 45 });
  // A refunded ticket drops out with its extras, so the next ticket supplies the fare and the meal
  // of 45 is ignored.
  expect(base(passenger(ticket('REFUND', [45]), ticket('BOOKED', [])))).toMatchObject({
    ticket: 900,
    meal: 0,
  });
  expect(base(passenger(ticket('BOOKED', [])), passenger(ticket('BOOKED', [45])))).toMatchObject({ meal: 0 });
});
