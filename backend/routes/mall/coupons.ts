import type { Backend } from '../../answers';
import { Refusal } from '../../refusal';
import { toCampaign } from '../../seed/coupons/campaigns';
import {
  campaignIdOf,
  couponsWith,
  findCoupon,
  isOffered,
  receive,
  toOffered,
} from '../../seed/mall/coupons';
import { findVariant } from '../../seed/mall/variants';
import { type Account, nextId } from '../../world';

/** Coupons that users can claim on item pages. */
export function mallCouponRoutes({ answer, answerUser, world }: Backend) {
  answer('POST /api/promotion/web/coupon/queryCampaignCoupon', ({ payload, account }) => {
    const variant = findVariant(world.items, payload.skuId);
    return (variant ? couponsWith(variant.item) : []).map(name => ({
      promotionCampaignID: campaignIdOf(name),
      coupons: [toOffered(name, account?.mallCoupons)],
    }));
  });

  /** Users can claim each coupon once. Some campaigns are for certified members only. */
  function give(account: Account, couponId: number | string, campaignId?: number | string) {
    const { verifyMemberJoinLimit } = toCampaign(Number(campaignId))?.promotionCampaignInfo ?? {};
    if (verifyMemberJoinLimit && account.member.verifyStatus !== 'SUCCESS') {
      throw new Refusal(
        'coupon.certified',
        '当前活动只能认证会员才能参与',
        'This campaign is for verified members',
      );
    }
    const name = findCoupon(couponId);
    if (!name || !isOffered(name))
      throw new Refusal('coupon.missing', '优惠券已领完', 'All of these coupons have been claimed');
    if (account.mallCoupons.some(each => each.name === name)) {
      throw new Refusal('coupon.limit', '您已领取过该优惠券', 'You already have this coupon');
    }
    account.mallCoupons.unshift(receive(nextId(world), name));
  }

  answerUser('POST /api/coupon/web/coupon/memberReceiveCoupon', ({ account, payload }) => {
    give(account, payload.couponId);
    return true;
  });
  answerUser('POST /api/promotion/web/coupon/receiveCampaignCoupon', ({ payload, account }) => {
    give(account, payload.couponID, payload.promotionCampaignID);
    return true;
  });
  answerUser('POST /api/promotion/web/coupon/batchReceiveCampaignCoupon', ({ payload, account }) => {
    const refused = payload.flatMap(({ couponID, promotionCampaignID }) => {
      try {
        give(account, couponID, promotionCampaignID);
        return [];
      } catch {
        return couponID;
      }
    });
    return { isSuccess: refused.length < payload.length, couponIds: refused };
  });
}
