import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import type { CouponService } from '@/services/types/codes';
import type { OrderTicket } from '@/services/types/flight/orders';
import type { FlightOrderCoupon } from '@/services/types/flight/payments';
import { bilingual } from '../../bilingual';
import { toCents } from '../money';
import { linesOf, type PaymentRecord, type TicketOrder } from './records';

/** Type of extra by coupon type. */
const EXTRA_BY_COUPON: Record<string, string> = {
  MEALS: 'CS',
  CHECK_BAGGAGE: 'XL',
  UPGRADE_CLASS: 'JHSC',
  GATE_UPGRADE: 'DJKSC',
};

/** Returns what a coupon applies to and its price in cents: one ticket or extra of the first passenger. */
export function findDiscounted(order: TicketOrder, payment: PaymentRecord, productType = '') {
  const tickets = order.passengers[0]?.tickets ?? [];
  const kept = tickets.filter(({ status }) => status === 'BOOKED' || status === 'TICKETED');
  if (productType === 'PLANE_TICKET') {
    const [ticket] = kept;
    // This fare already includes a coupon.
    const isOpen = payment.itemId && ticket?.status === 'BOOKED' && ticket.salePrice?.promoCode !== 'PL13';
    const base = isOpen ? toCents(ticket.salePrice?.price) : 0;
    return { id: ticket?.ticketId, base };
  }
  const { extras } = linesOf(order, payment);
  const unit = kept
    .flatMap((ticket: OrderTicket) => ticket.orderAnclProducts ?? [])
    .find(
      extra =>
        extras.includes(extra) &&
        extra.productType === EXTRA_BY_COUPON[productType] &&
        Number(extra.salePrice) > 0,
    );
  return { id: unit?.subOrderId, base: toCents(unit?.salePrice) };
}

/** Returns the discount in cents. Percentages are rounded to whole yuan. */
export function discountOf(
  { discount, productType }: FlightOrderCoupon,
  order: TicketOrder,
  payment: PaymentRecord,
) {
  return applyDiscount({ discount }, findDiscounted(order, payment, productType).base);
}

/** Returns the discount on an amount in cents. A voucher covers all of it. */
export function applyDiscount({ discount }: Pick<FlightOrderCoupon, 'discount'>, base: number) {
  const fee = toCents(discount?.discountValue?.fee);
  if (discount?.discountMethodDict === 'DEDUCTION') return Math.min(fee, base);
  return fee ? Math.min(base, Math.round(((1000 - fee) * base) / 100_000) * 100) : base;
}

/** Returns the coupons for a payment, best first. Coupons for refund fees aren't included. */
export const couponsFor = (coupons: FlightOrderCoupon[], order: TicketOrder, payment: PaymentRecord) =>
  coupons
    .filter(coupon => {
      const { couponOwnerStatus, productType, discount } = coupon;
      if (couponOwnerStatus !== 'NOTUSE') return false;
      const least = toCents(discount?.discountThresholds?.[0]?.thresholdValue);
      return (
        findDiscounted(order, payment, productType).base >= least && discountOf(coupon, order, payment) > 0
      );
    })
    .sort((one, other) => discountOf(other, order, payment) - discountOf(one, order, payment));

export const coupon = (
  id: number,
  productType: CouponService,
  [couponName, notes]: [name: string, notes: string],
  english: [name: string, notes: string],
  [discountMethodDict, fee, least = 0]: ['DEDUCTION' | 'DISCOUNT', number, number?],
): FlightOrderCoupon =>
  bilingual<FlightOrderCoupon>(
    {
      id,
      productType,
      couponName,
      notes,
      couponOwnerStatus: 'NOTUSE',
      startTime: format(addDays(Date.now(), -20), 'yyyy-MM-dd'),
      endTime: format(addDays(Date.now(), 60), 'yyyy-MM-dd'),
      discount: {
        discountMethodDict,
        discountValue: { fee },
        discountThresholds: least ? [{ thresholdValue: least }] : [],
      },
    },
    { couponName: english[0], notes: english[1] },
  );

const withStatus = (
  used: FlightOrderCoupon,
  couponOwnerStatus: 'USE' | 'INVALID',
  [from, until]: [from: number, until: number],
): FlightOrderCoupon => ({
  ...used,
  couponOwnerStatus,
  startTime: format(addDays(Date.now(), from), 'yyyy-MM-dd'),
  endTime: format(addDays(Date.now(), until), 'yyyy-MM-dd'),
});

/** Creates a coupon of each type, a used one and an expired one. */
export const createCoupons = (): FlightOrderCoupon[] => [
  coupon(
    61001,
    'PLANE_TICKET',
    ['生日机票立减券', '适用于国内航班，抵扣一位旅客第一段航班的票价，不含税费。'],
    ['Birthday discount', 'Money off the first passenger’s first domestic flight, before taxes.'],
    ['DEDUCTION', 50],
  ),
  coupon(
    61002,
    'PLANE_TICKET',
    ['机票8.5折券', '票价满500元可用，抵扣一位旅客第一段航班的票价，不含税费。'],
    [
      '15% off a fare',
      'For fares of ¥500 or more. Applies to the first passenger’s first flight, before taxes.',
    ],
    ['DISCOUNT', 8.5, 500],
  ),
  coupon(
    61003,
    'MEALS',
    ['餐食兑换券', '可兑换第一位乘机人的一份付费餐食。'],
    ['A meal of your choice', 'Good for one paid meal of the first passenger.'],
    ['DISCOUNT', 0],
  ),
  coupon(
    61004,
    'CHECK_BAGGAGE',
    ['行李额立减券', '购买额外托运行李时可用，抵扣第一位乘机人的一件。'],
    ['Baggage discount', 'For one extra checked bag of the first passenger.'],
    ['DEDUCTION', 30],
  ),
  coupon(
    61005,
    'UPGRADE_CLASS',
    ['机会升舱券', '申请机会升舱时可用。'],
    ['Standby upgrade discount', 'For a standby upgrade.'],
    ['DEDUCTION', 100],
  ),
  coupon(
    61006,
    'GATE_UPGRADE',
    ['登机口升舱券', '在登机口升舱时可用。'],
    ['Gate upgrade discount', 'For a gate upgrade.'],
    ['DEDUCTION', 100],
  ),
  coupon(
    61007,
    'RETURN_TICKET',
    ['退票无忧券', '退票时抵扣一张客票的手续费，最高200元。'],
    ['Free refund', 'Covers up to ¥200 of one ticket’s refund fee.'],
    ['DEDUCTION', 200],
  ),
  coupon(
    61008,
    'RETURN_TICKET',
    ['退票手续费5折券', '退票时一张客票的手续费按5折收取，每次限用一张。'],
    ['Half the refund fee', 'Halves the refund fee of one ticket. One coupon per refund.'],
    ['DISCOUNT', 5],
  ),
  withStatus(
    coupon(
      61009,
      'PLANE_TICKET',
      ['新会员机票立减券', '适用于国内航班，抵扣一位旅客第一段航班的票价，不含税费。'],
      ['Welcome discount', 'Money off the first passenger’s first domestic flight, before taxes.'],
      ['DEDUCTION', 80],
    ),
    'USE',
    [-40, 50],
  ),
  withStatus(
    coupon(
      61010,
      'MEALS',
      ['机上热餐5折券', '购买付费餐食时可用，每次限用一张。'],
      ['Half-price meal', 'For paid meals. One coupon per order.'],
      ['DISCOUNT', 5],
    ),
    'INVALID',
    [-90, -12],
  ),
];
