// biome-ignore-all format: a table reads best with a line for each address
import { post } from './endpoint';
import type {
  AvailableCouponQuery,
  CouponEffectScope,
  MemberCoupon,
  MemberCouponInfo,
  MemberCouponQuery,
  ReceivedProduct,
} from './types/coupon';
import type { Id, Paging } from './types/query';

export const postApiCouponWebCouponMemberReceiveCoupon = post.body<{ couponId: Id }>('/api/coupon/web/coupon/memberReceiveCoupon');
export const postApiCouponWebCouponPagingAvailableCoupon = post.body<AvailableCouponQuery, Paging<MemberCoupon>>('/api/coupon/web/coupon/pagingAvailableCoupon');
export const postApiCouponWebCouponPagingDyCoupon = post.body<{ couponCode: string }, CouponEffectScope>('/api/coupon/web/coupon/queryEffectScopes', { quiet: true });
export const postApiCouponWebCouponPagingMemberCoupon = post.body<MemberCouponQuery, Paging<MemberCoupon>>('/api/coupon/web/coupon/pagingMemberCoupon');
export const postApiCouponWebCouponQueryMemberCouponInfo = post.body<{ ownerId: Id; ownerType: 'USER' } | undefined, MemberCouponInfo>('/api/coupon/web/coupon/queryMemberCouponInfo');
export const postApiCouponWebCouponReceiveCoupon = post.body<{ couponCode: string }>('/api/coupon/web/coupon/receiveCoupon');
export const postApiCouponWebCouponReceiveCouponBatch = post.body<{ couponCodes: string[] }, ReceivedProduct[]>('/api/coupon/web/coupon/batchReceiveCoupon');
