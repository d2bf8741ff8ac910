import { type CouponCode, createCodes } from './codes';

export interface CouponsWorld {
  couponCodes: CouponCode[];
}

export const coupons = {
  world: (): CouponsWorld => ({ couponCodes: createCodes() }),
};
