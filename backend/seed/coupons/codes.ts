import { bilingual } from '../../bilingual';
import { PLACES } from '../flights/airports';
import type { CouponName, OwnedCoupon } from '../mall/coupons';
import { SHOPS } from '../mall/shops';
import { routesOf, type Variant } from '../mall/variants';

/** A code that stands for a coupon. Until somebody redeems it, who knows it can. */
export interface CouponCode {
  code: string;
  name: CouponName;
  /** The flight products that it pays for, as they are sold. */
  skuIds?: number[];
  /** Who has sold it. */
  channel?: 'DOUYIN' | 'TMALL';
  /** The coupon that it has become. */
  couponId?: number;
}

/** Codes for everybody stand beside the links to where they are redeemed: `backend/seed/design/coupons.ts`. */
export const createCodes = (): CouponCode[] => [
  { code: 'TRIP2026', name: 'welcome' },
  { code: 'COFFEE2026', name: 'coffee' },
  { code: 'DY2026SANYA001', name: 'mysteryCode', skuIds: [3080101], channel: 'DOUYIN' },
  { code: 'DY2026SANYA002', name: 'mysteryCode', skuIds: [3080101], channel: 'DOUYIN' },
  { code: 'DY2026XIAN0001', name: 'mysteryCode', skuIds: [3080103], channel: 'DOUYIN' },
  { code: 'TM2026SANYA001', name: 'mysteryCode', skuIds: [3080101], channel: 'TMALL' },
  { code: 'KVPASS20260001', name: 'passCode', skuIds: [3080301] },
];

/** Whether a member can redeem it: nobody has, or this one without having used it since. */
export const isFree = ({ couponId }: CouponCode, owned: OwnedCoupon[]) =>
  !couponId || owned.some(({ id, status }) => id === couponId && status === 'NOTUSE');

/** Random flights go by the place where they leave, others by what they are. */
export function scopeNameOf({ item, id, values }: Variant) {
  const route = routesOf(item)?.[(id % 100) - 1];
  const place = PLACES.find(({ airportCode }) => airportCode === route?.from);
  if (place) return bilingual({ skuName: place.cityName }, { skuName: place.english.cityName });
  return bilingual(
    { skuName: values.map(({ chinese }) => chinese).join(' ') || item.itemName },
    { skuName: values.map(({ english }) => english).join(' ') || item.english.itemName },
  );
}

export const toReceived = ({ id, item }: Variant) => ({
  id,
  item: { id: item.id, shopId: SHOPS[item.shop].id },
});
