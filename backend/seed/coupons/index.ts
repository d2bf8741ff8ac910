/*
 * Builds the starting state for coupon codes, sign-ups and page visits. Each call of `world`
 * creates new objects, so changes to one world don't reach another.
 */
import { type CouponCode, createCodes } from './codes';
import { createSignUps, type SignUpEntry } from './recruitment';

export interface CouponsWorld {
  couponCodes: CouponCode[];
  signUps: SignUpEntry[];
  /** Visits of the page with special flight products. */
  visits: { todayPeople: number; totalPeople: number };
}

export const coupons = {
  world: (): CouponsWorld => ({
    couponCodes: createCodes(),
    signUps: createSignUps(),
    visits: { todayPeople: 1_286, totalPeople: 386_402 },
  }),
};
