import type { CouponName } from '../mall/coupons';

/** A code that stands for a coupon. Until somebody redeems it, who knows it can. */
export interface CouponCode {
  code: string;
  name: CouponName;
  /** The coupon that it has become. */
  couponId?: number;
}

export const createCodes = (): CouponCode[] => [
  { code: 'TRIP2026', name: 'welcome' },
  { code: 'COFFEE2026', name: 'coffee' },
];
