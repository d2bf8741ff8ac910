import type { CouponService } from '@/services/types/codes';
import type { FlightOrderCoupon } from '@/services/types/flight/payments';
import { centFormat } from '@/utils/numbers';
import type { DuePassenger } from './order-payment';

/** The unit prices that coupons can lower. */
interface CouponBaseAmounts {
  ticket: number;
  meal: number;
  checkBaggage: number;
  /** Upgrades: `jhsc` by chance, `djksc` at the gate. */
  jhsc: number;
  djksc: number;
}

/**
 * The price that each type of coupon lowers. Other types, such as those for refunds, would be used up without
 * a discount.
 */
const DISCOUNTED_PART: Partial<Record<CouponService, keyof CouponBaseAmounts>> = {
  PLANE_TICKET: 'ticket',
  MEALS: 'meal',
  CHECK_BAGGAGE: 'checkBaggage',
  GATE_UPGRADE: 'djksc',
  UPGRADE_CLASS: 'jhsc',
};

/**
 * Coupons apply only to the first passenger: one flight's fare, one meal, one piece of baggage, one upgrade.
 */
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

/** The back end also offers coupons for parts that this payment doesn't cover. */
export const isUsable = (coupon: FlightOrderCoupon, base: CouponBaseAmounts) =>
  getDeduction(coupon, base) > 0;

/** Returns the discount, at most the unit price. */
export function getDeduction({ productType, discount }: FlightOrderCoupon, base: CouponBaseAmounts): number {
  const part = productType && DISCOUNTED_PART[productType];
  const price = part ? base[part] : 0;
  const fee = discount?.discountValue?.fee ?? 0;
  if (discount?.discountMethodDict === 'DEDUCTION') return Math.min(fee, price);
  if (discount?.discountMethodDict !== 'DISCOUNT') return 0;
  // A voucher covers the full price.
  if (fee === 0) return price;
  // Rounds half up to whole yuan. Calculates in integers, because 10 - 9.9 is slightly less than 0.1.
  const share = 1000 - Math.round(fee * 100);
  return Math.min(price, Math.floor((share * centFormat(price) + 50_000) / 100_000));
}
