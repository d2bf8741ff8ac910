/*
 * Lists what a benefit campaign offers, using the coupon list that expects member coupons. Each
 * page of benefit links is requested with a fixed selection of fields and then converted to that
 * shape, so the list needs no knowledge of benefits.
 */
import { PageContainer } from '@/app/shell/page-container';
import { text, useRouteParams } from '@/app/shell/route-params';
import { useIntl } from '@/i18n/intl';
import { getBenefitCoupons } from '@/services/promotion';
import type { MemberCoupon } from '@/services/types/coupon';
import type { BenefitLink } from '@/services/types/promotion';
import type { PageQuery, SelectedField } from '@/services/types/query';
import { usePagination } from '@/utils/hooks/use-pagination';
import { CouponList } from '../coupon-list';

export const params = { campaignId: text };

/**
 * The server is asked for these fields only. A field that `toCoupon` is to read must be added here
 * as well.
 */
const FIELDS: SelectedField[] = [
  { name: 'id' },
  {
    name: 'benefit',
    fields: [{ name: 'id' }, { name: 'name' }, { name: 'description' }, { name: 'couponCondition' }],
  },
  { name: 'campaign', fields: [{ name: 'id' }] },
];

/**
 * Takes the id from the link and not from the benefit, whose own id goes into `coupon`. A missing
 * benefit or campaign leaves the values undefined.
 */
const toCoupon = ({ id, benefit, campaign }: BenefitLink): MemberCoupon => ({
  id,
  promotionCampaignID: campaign?.id,
  coupon: { id: benefit?.id, couponName: benefit?.name, notes: benefit?.description },
});

/**
 * Paging values sit beside the campaign id in the arguments, but go into a separate `queryParams`
 * object of the request.
 */
async function getOffers({ pageNo = 1, pageSize = 10, campaignId }: PageQuery & { campaignId?: string }) {
  const answer = await getBenefitCoupons({
    campaign: { id: { value: campaignId } },
    queryParams: { page: { no: pageNo, size: pageSize }, select: { fields: FIELDS } },
  });
  // Keeps the other properties of the answer, which the paging may need, and replaces just the
  // rows.
  return { ...answer, data: answer?.data?.map(toCoupon) };
}

/** Lists the coupons of a benefit campaign. */
export default function ApplyCoupon() {
  const { formatMessage } = useIntl();
  const { campaignId } = useRouteParams(params);
  const offers = usePagination({ getData: getOffers, initArgs: { campaignId } });
  return (
    <PageContainer title={formatMessage({ id: 'member.coupon.applyCoupon', defaultMessage: '领取优惠券' })}>
      <CouponList pages={offers} needReceive isApply bgType="apply" />
    </PageContainer>
  );
}
