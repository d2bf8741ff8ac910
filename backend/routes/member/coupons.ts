import type { Backend } from '../../answers';

export function couponRoutes({ answer }: Backend) {
  answer('POST /api/coupon/web/coupon/queryMemberCouponInfo', ({ account }) => account?.couponCount ?? {});
}
