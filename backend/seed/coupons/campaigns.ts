/*
 * Holds campaign data and turns it into API objects on request. Coupons are kept as names, which
 * `toOffered` resolves, and campaign times as day offsets, which are added to today's midnight.
 * The result therefore moves along with the calendar and no campaign goes stale. Benefit campaigns
 * have their own table and ids, and hold nothing but coupon names.
 */
import { startOfToday } from 'date-fns/startOfToday';
import type { CouponCampaign } from '@/services/types/promotion';
import { DAY } from '@/utils/constants/durations';
import { bilingual } from '../../bilingual';
import { type CouponName, couponOf, type OwnedCoupon, toOffered } from '../mall/coupons';

/** Campaigns that offer coupons, by id. */
const CAMPAIGNS: Record<
  number,
  {
    /**
     * Stored, not worked out from the days, so keep it in step with `from` and `until`. 8103 is
     * `INIT` because it starts 10 days from now.
     */
    status: 'INIT' | 'ACTIVE' | 'ENDED';
    /** Days from today. */
    from: number;
    until: number;
    coupons: CouponName[];
    isForCertified?: boolean;
  }
> = {
  8101: { status: 'ACTIVE', from: -5, until: 25, coupons: ['over500', 'twelveOff', 'travel', 'makers'] },
  8102: { status: 'ACTIVE', from: -2, until: 10, coupons: ['coffee'], isForCertified: true },
  8103: { status: 'INIT', from: 10, until: 20, coupons: [] },
  8104: { status: 'ENDED', from: -40, until: -10, coupons: [] },
};

const RULES = bilingual(
  {
    extraJson:
      '<p>活动期间，每位会员每种优惠券限领一张，领取后请在有效期内使用。</p><p>一笔订单限用一张平台优惠券和每店一张店铺优惠券。</p>',
  },
  {
    extraJson:
      '<p>Each member can get one coupon of each kind. Please use it before it expires.</p><p>You can use one mall coupon and one coupon from each shop per order.</p>',
  },
);

export function toCampaign(id: number, owned: OwnedCoupon[] = []): CouponCampaign | undefined {
  const campaign = CAMPAIGNS[id];
  if (!campaign) return undefined;
  const { status, from, until, coupons, isForCertified } = campaign;
  // Counting from midnight gives the same times for all calls of one day. `from: -5` is the
  // midnight five days ago.
  const today = startOfToday().getTime();
  return {
    coupons: coupons.map(name => toOffered(name, owned)),
    promotionCampaignInfo: {
      ...RULES,
      promotionCampaignStatusDict: status,
      promotionCampaignStartTime: today + from * DAY,
      promotionCampaignEndTime: today + until * DAY,
      verifyMemberJoinLimit: !!isForCertified,
    },
  };
}

/** Coupons of benefit campaigns, by id. */
const BENEFITS: Record<number, CouponName[]> = { 8201: ['over99', 'twelveOff', 'coffee'] };

/**
 * An unknown id gives an empty list, while `toCampaign` returns undefined.
 */
export const benefitsOf = (campaignId: number) =>
  (BENEFITS[campaignId] ?? []).map((name, index) => {
    const { coupon = {} } = toOffered(name);
    const { english } = coupon as { english?: { couponName: string; notes: string } };
    // The id joins campaign and position: the second coupon of 8201 gets 820101. Reordering the
    // names changes the ids, and a campaign has room for 100 coupons.
    return {
      id: campaignId * 100 + index,
      benefit: bilingual(
        { id: couponOf(name).id, name: coupon.couponName, description: coupon.notes },
        { name: english?.couponName, description: english?.notes },
      ),
      campaign: { id: campaignId },
    };
  });
