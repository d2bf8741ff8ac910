import type { MemberCouponStatus } from '@/services/types/coupon';
import { type Backend, pageOf } from '../../answers';
import { Refusal } from '../../refusal';
import { detailOf, walletOf } from '../../seed/coupons/wallet';
import { userOf } from '../../sessions';

/** Coupons for the mall and for flights. */
export function walletRoutes({ answer, answerUser, world }: Backend) {
  answer('POST /api/coupon/web/coupon/queryMemberCouponInfo', ({ account }) => {
    const owned = account ? walletOf(account) : [];
    const countOf = (...states: MemberCouponStatus[]) =>
      owned.filter(({ coupon }) => coupon?.couponStatus && states.includes(coupon.couponStatus)).length;
    return {
      availableQty: countOf('NOTUSE', 'PART_USE'),
      usedQty: countOf('USE'),
      invalidQty: countOf('INVALID'),
      freezeQty: countOf('FREEZE'),
    };
  });

  answerUser('POST /api/coupon/web/coupon/pagingMemberCoupon', ({ account, payload }) => {
    const { value, values = value ? [value] : undefined } = payload.couponStatus ?? {};
    const found = walletOf(account).filter(
      ({ coupon }) => !values || (coupon?.couponStatus && values.includes(coupon.couponStatus)),
    );
    return pageOf(found, payload);
  });

  // Also for coupons that the user doesn't have yet.
  answer('POST /api/coupon/web/coupon/queryCouponDetail', ({ account, payload, c }) => {
    const detail = detailOf(account, world.couponCodes, Number(payload.couponInstanceId));
    if (detail) return detail;
    // It may be the visitor's own coupon.
    userOf(c, world);
    throw new Refusal('coupon.missing', '优惠券不存在', 'We couldn’t find this coupon');
  });
}
