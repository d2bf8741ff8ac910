import type { MemberCouponStatus } from '@/services/types/coupon';
import { type Backend, pageOf } from '../../answers';
import { Refusal } from '../../refusal';
import { detailOf, walletOf } from '../../seed/coupons/wallet';
import { receive } from '../../seed/mall/coupons';
import { nextId } from '../../world';

/** All coupons of a member: those of the mall and those for flights. */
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

  // Also of what somebody could receive.
  answer('POST /api/coupon/web/coupon/queryCouponDetail', ({ account, payload }) => {
    const detail = detailOf(account, world.couponCodes, Number(payload.couponInstanceId));
    if (!detail) throw new Refusal('coupon.missing', '优惠券不存在', 'There is no such coupon');
    return detail;
  });

  answerUser('POST /api/coupon/web/coupon/receiveCoupon', ({ account, payload }) => {
    const code = world.couponCodes.find(each => each.code === payload.couponCode);
    if (!code) {
      throw new Refusal('code.missing', '兑换码错误，请核对后重试', 'This code isn’t right. Please check it');
    }
    if (code.couponId) throw new Refusal('code.used', '该兑换码已被使用', 'This code has been used already');
    code.couponId = nextId(world);
    account.mallCoupons.unshift(receive(code.couponId, code.name));
    return true;
  });
}
