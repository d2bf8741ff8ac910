import { type Backend, pageOf } from '../../answers';
import { Refusal } from '../../refusal';
import { benefitsOf, toCampaign } from '../../seed/coupons/campaigns';
import { COUPONS, type CouponName, couponOf, isOffered, toOffered } from '../../seed/mall/coupons';

/** Coupons that users can claim. */
export function offerRoutes({ answer }: Backend) {
  answer('POST /api/coupon/web/coupon/pagingAvailableCoupon', ({ account, payload }) => {
    const { values } = payload.couponTypeDict ?? {};
    const names = (Object.keys(COUPONS) as CouponName[]).filter(
      name => isOffered(name) && (!values || values.includes(couponOf(name).kind)),
    );
    return pageOf(
      names.map(name => toOffered(name, account?.mallCoupons)),
      payload,
    );
  });

  answer('POST /api/promotion/web/coupon/queryCampaignCouponByPromotionId', ({ account, payload }) => {
    const campaign = toCampaign(Number(payload.promotionId), account?.mallCoupons);
    if (!campaign) throw new Refusal('campaign.missing', '活动不存在', 'We couldn’t find this campaign');
    return campaign;
  });

  answer('POST /api/brontal/flow/marketing_PagingBenefitCampaignLinkBOFlow', ({ payload: [question] }) =>
    pageOf(benefitsOf(Number(question.campaign.id.value)), question),
  );
}
