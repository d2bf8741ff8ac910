import type { FlightOrderCoupon } from '@/services/types/flight/payments';
import type { Backend } from '../../answers';

export function couponRoutes({ answer }: Backend) {
  answer('POST /api/coupon/web/coupon/queryMemberCouponInfo', ({ account }) => {
    const countOf = (status: FlightOrderCoupon['couponOwnerStatus']) =>
      account?.flightCoupons.filter(({ couponOwnerStatus }) => couponOwnerStatus === status).length ?? 0;
    return {
      availableQty: countOf('NOTUSE'),
      usedQty: countOf('USE'),
      invalidQty: countOf('INVALID'),
      freezeQty: countOf('FREEZE'),
    };
  });
}
