import type { CouponService } from '@/services/types/codes';
import type { FlightOrderCoupon } from '@/services/types/flight/payments';
import { centFormat } from '@/utils/numbers';
import type { DuePassenger } from './order-payment';

/** The prices that coupons lower: one unit of each part of an order. */
interface CouponBaseAmounts {
  ticket: number;
  meal: number;
  checkBaggage: number;
  /** Upgrades by chance and at the gate. */
  jhsc: number;
  djksc: number;
}

/** What each kind of coupon lowers. The others, such as those for refunds, would be used up for nothing. */
const LOWERED_PART: Partial<Record<CouponService, keyof CouponBaseAmounts>> = {
  PLANE_TICKET: 'ticket',
  MEALS: 'meal',
  CHECK_BAGGAGE: 'checkBaggage',
  GATE_UPGRADE: 'djksc',
  UPGRADE_CLASS: 'jhsc',
};

/** Coupons hold for the first passenger alone: the fare of one flight, one meal, one piece of baggage, one upgrade. */
export function getCouponBase([passenger]: DuePassenger[]): CouponBaseAmounts {
  const tickets = passenger?.tickets.filter(({ isDue, status }) => isDue || status === 'TICKETED') ?? [];
  const extras = tickets.flatMap(({ orderAnclProducts = [] }) => orderAnclProducts);
  const unitOf = (type: string) =>
    extras.find(({ productType, salePrice = 0 }) => productType === type && salePrice > 0)?.salePrice ?? 0;
  const [first] = tickets;
  return {
    ticket: first?.isDue ? (first.salePrice?.price ?? 0) : 0,
    meal: unitOf('CS'),
    checkBaggage: unitOf('XL'),
    jhsc: unitOf('JHSC'),
    djksc: unitOf('DJKSC'),
  };
}

/** Coupons are offered for the whole order, also those that lower a part which isn't paid for now. */
export const isUsable = (coupon: FlightOrderCoupon, base: CouponBaseAmounts) =>
  getDeduction(coupon, base) > 0;

/** What a coupon takes off, never more than the unit costs. */
export function getDeduction({ productType, discount }: FlightOrderCoupon, base: CouponBaseAmounts): number {
  const part = productType && LOWERED_PART[productType];
  const price = part ? base[part] : 0;
  const fee = discount?.discountValue?.fee ?? 0;
  if (discount?.discountMethodDict === 'DEDUCTION') return Math.min(fee, price);
  if (discount?.discountMethodDict !== 'DISCOUNT') return 0;
  // A voucher pays the whole ticket or extra.
  if (fee === 0) return price;
  // Whole yuan, halves up. Reckoned in whole numbers, as 10 - 9.9 is a little less than 0.1.
  const share = 1000 - Math.round(fee * 100);
  return Math.min(price, Math.floor((share * centFormat(price) + 50_000) / 100_000));
}
