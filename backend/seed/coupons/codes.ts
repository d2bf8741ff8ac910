import { bilingual } from '../../bilingual';
import { PLACES } from '../flights/airports';
import type { CouponName, OwnedCoupon } from '../mall/coupons';
import { SHOPS } from '../mall/shops';
import { routesOf, type Variant } from '../mall/variants';

/** A code for a coupon. The first user who enters it gets the coupon. */
export interface CouponCode {
  code: string;
  name: CouponName;
  /** Variants of flight products that it pays for. */
  skuIds?: number[];
  /** Where it was sold. */
  channel?: 'DOUYIN' | 'TMALL';
  /** Id of the redeemed coupon. */
  couponId?: number;
}

/** `backend/seed/design/coupons.ts` shows the codes for everybody. */
export const createCodes = (): CouponCode[] => [
  { code: 'TRIP2026', name: 'welcome' },
  { code: 'COFFEE2026', name: 'coffee' },
  { code: 'DY2026SANYA001', name: 'mysteryCode', skuIds: [3080101], channel: 'DOUYIN' },
  { code: 'DY2026SANYA002', name: 'mysteryCode', skuIds: [3080101], channel: 'DOUYIN' },
  { code: 'DY2026XIAN0001', name: 'mysteryCode', skuIds: [3080103], channel: 'DOUYIN' },
  { code: 'TM2026SANYA001', name: 'mysteryCode', skuIds: [3080101], channel: 'TMALL' },
  { code: 'KVPASS20260001', name: 'passCode', skuIds: [3080301] },
];

/** Whether the member can redeem it. Also true if this member has redeemed it already but not used it. */
export const isFree = ({ couponId }: CouponCode, owned: OwnedCoupon[]) =>
  !couponId || owned.some(({ id, status }) => id === couponId && status === 'NOTUSE');

/** Returns the place of departure for random flights, otherwise the variant. */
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
