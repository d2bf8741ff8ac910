import { now } from '@/platform/china-time';
import type { Coupon, CouponUseCondition, MemberCouponStatus } from '@/services/types/coupon';
import { readJson } from '@/utils/read-json';
import type { TicketLook } from './coupon-ticket';

/** Look of received coupons. Coupons that aren't received yet look live. */
const LOOKS: Record<MemberCouponStatus, TicketLook> = {
  NOTUSE: 'live',
  PART_USE: 'live',
  USE: 'used',
  FREEZE: 'over',
  INVALID: 'over',
};

export const isExpired = ({ endTime }: Coupon) => !!endTime && now() > endTime;

export const lookOf = (coupon: Coupon) =>
  isExpired(coupon) ? 'over' : LOOKS[coupon.couponStatus ?? 'NOTUSE'];

type CouponState = 'offered' | 'later' | 'open' | 'used' | 'invalid';

/** Returns the state of a coupon. Without a start time it isn't valid yet. */
export function stateOf(coupon: Coupon): CouponState {
  const { couponStatus: status, startTime } = coupon;
  if (status === 'INVALID') return 'invalid';
  if (status === 'USE' || status === 'FREEZE') return 'used';
  if (status !== 'NOTUSE' && status !== 'PART_USE') return 'offered';
  if (!startTime || now() < startTime) return 'later';
  return isExpired(coupon) ? 'invalid' : 'open';
}

/** Returns the minimum amount and quantity of a purchase. */
export function thresholdOf(useCondition?: string) {
  const { conditions = [] } = readJson<CouponUseCondition>(useCondition);
  const least = (what: string) => Number(conditions.findLast(({ left }) => left === what)?.right ?? 0);
  return { fee: least('AMOUNT'), quantity: least('QUANTITY') };
}
