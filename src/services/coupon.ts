// biome-ignore-all format: a table reads best with a line for each address
import { post } from './endpoint';
import type {
  AvailableCouponQuery,
  CouponEffectScope,
  CouponInstanceDetail,
  MemberCoupon,
  MemberCouponInfo,
  MemberCouponQuery,
  ReceivedInstance,
  ReceivedProduct,
} from './types/coupon';
import type { Id, Paging } from './types/query';

export const postApiCouponWebCouponMemberReceiveCoupon = post('/api/coupon/web/coupon/memberReceiveCoupon').body<{ couponId: Id }>();
export const postApiCouponWebCouponPagingAvailableCoupon = post('/api/coupon/web/coupon/pagingAvailableCoupon', 'readOnly').body<AvailableCouponQuery, Paging<MemberCoupon>>();
export const postApiCouponWebCouponPagingDyCoupon = post('/api/coupon/web/coupon/queryEffectScopes', 'readOnly').body<{ couponCode: string }, CouponEffectScope>({ quiet: true });
export const postApiCouponWebCouponPagingMemberCoupon = post('/api/coupon/web/coupon/pagingMemberCoupon', 'readOnly').body<MemberCouponQuery, Paging<MemberCoupon>>();
export const postApiCouponWebCouponQueryCouponDetail = post('/api/coupon/web/coupon/queryCouponDetail', 'readOnly').body<{ couponInstanceId: Id }, CouponInstanceDetail | undefined>();
export const postApiCouponWebCouponQueryMemberCouponInfo = post('/api/coupon/web/coupon/queryMemberCouponInfo', 'readOnly').body<{ ownerId?: Id; ownerType?: 'USER' }, MemberCouponInfo>();
export const postApiCouponWebCouponReceiveCoupon = post('/api/coupon/web/coupon/receiveCoupon').body<{ couponCode: string }>();
export const postApiCouponWebCouponReceiveCouponBatch = post('/api/coupon/web/coupon/batchReceiveCoupon').body<{ couponCodes: string[] }, ReceivedProduct[]>();
export const postApiCouponWebCouponReceiveInstances = post('/api/coupon/web/coupon/batch-receive-coupon-instance').body<{ couponCodes: string[]; bizType: 'FLY_FREELY_RECEIVE' }, ReceivedInstance[]>();
