import type { MemberCouponStatus } from '@/services/types/coupon';
import type { Backend } from '../../answers';
import { toOwned } from '../../seed/mall/coupons';

export function couponRoutes({ answer }: Backend) {
  answer('POST /api/coupon/web/coupon/queryMemberCouponInfo', ({ account }) => {
    const states = [
      ...(account?.flightCoupons.map(({ couponOwnerStatus }) => couponOwnerStatus) ?? []),
      ...(account?.mallCoupons.map(coupon => toOwned(coupon).coupon?.couponStatus) ?? []),
    ];
    const countOf = (status: MemberCouponStatus) => states.filter(each => each === status).length;
    return {
      availableQty: countOf('NOTUSE'),
      usedQty: countOf('USE'),
      invalidQty: countOf('INVALID'),
      freezeQty: countOf('FREEZE'),
    };
  });
}
