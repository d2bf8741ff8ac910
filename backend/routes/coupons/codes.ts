import type { Backend } from '../../answers';
import { Refusal } from '../../refusal';
import { type CouponCode, isFree, scopeNameOf, toReceived } from '../../seed/coupons/codes';
import { receive } from '../../seed/mall/coupons';
import { findVariant } from '../../seed/mall/variants';
import { type Account, nextId } from '../../world';

/** Coupon codes that were bought elsewhere. The first user to redeem one gets the coupon. */
export function codeRoutes({ answer, answerUser, world }: Backend) {
  function find(text: string): CouponCode {
    const code = world.couponCodes.find(each => each.code === text.trim());
    if (code) return code;
    throw new Refusal(
      'code.missing',
      '兑换码错误，请核对后重试',
      'This code isn’t right. Please check it and try again.',
    );
  }
  const variantsFor = ({ skuIds = [] }: CouponCode) =>
    skuIds.flatMap(id => findVariant(world.items, id) ?? []);

  /** Redeems all codes or none. Can be repeated if the response was lost. */
  function redeem(account: Account, codes: CouponCode[]) {
    if (!codes.every(code => isFree(code, account.mallCoupons)))
      throw new Refusal('code.used', '该兑换码已被使用', 'This code has already been used');
    return codes.map(code => {
      if (!code.couponId) {
        code.couponId = nextId(world);
        account.mallCoupons.unshift(receive(code.couponId, code.name));
      }
      return code.couponId;
    });
  }

  answerUser('POST /api/coupon/web/coupon/receiveCoupon', ({ account, payload }) => {
    redeem(account, [find(payload.couponCode)]);
    return true;
  });

  answer('POST /api/coupon/web/coupon/queryEffectScopes', ({ payload }) => {
    const code = find(payload.couponCode);
    return { skus: variantsFor(code).map(scopeNameOf), channels: code.channel ? [code.channel] : [] };
  });

  answerUser('POST /api/coupon/web/coupon/batchReceiveCoupon', ({ account, payload }) => {
    const codes = payload.couponCodes.map(find);
    const [first, ...others] = codes;
    const common = first
      ? variantsFor(first).filter(({ id }) => others.every(({ skuIds = [] }) => skuIds.includes(id)))
      : [];
    if (!common.length) {
      throw new Refusal(
        'code.mixed',
        '这些券码适用的产品不同，请分别兑换',
        'These codes are for different products. Please redeem them one by one.',
      );
    }
    redeem(account, codes);
    return common.map(toReceived);
  });

  answerUser('POST /api/coupon/web/coupon/batch-receive-coupon-instance', ({ account, payload }) => {
    const codes = payload.couponCodes.map(find);
    const ids = redeem(account, codes);
    return codes.map((code, index) => ({
      couponOwnerInfoId: ids[index],
      couponEffectScopeSku: { skus: variantsFor(code).map(toReceived) },
    }));
  });
}
