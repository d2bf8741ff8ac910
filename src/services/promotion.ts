// biome-ignore-all format: a table reads best with a line for each address
import { lowCode } from './brontal';
import { get, post } from './endpoint';
import type {
  BatchReceiveResult,
  BenefitLink,
  BenefitLinkQuery,
  CampaignCouponQuery,
  CampaignCouponReceipt,
  CampaignCoupons,
  CouponCampaign,
  GiftCardCounts,
  GiftCardRecord,
  OwnedGiftCard,
} from './types/promotion';
import type { Id, PageQuery, Paging } from './types/query';

/** Adds the gift card with this code to the user's account. */
export const postApiPromotionUserCardExchange = post('/api/promotion/user/card/exchange').body<{ resourceCode: string }>();
export const getCardSummary = get('/api/promotion/user/card/summary').none<GiftCardCounts>();
/** Usable gift cards or, with `history`, used and expired ones. */
export const getCardList = get('/api/promotion/user/card/paging').query<PageQuery & { history?: boolean }, Paging<OwnedGiftCard>>();
/**
 * `benefitId` is required beside the page: the records are those of one card, not of the whole
 * account.
 */
export const getCardUseRecord = get('/api/promotion/user/card/usage').query<PageQuery & { benefitId: Id }, Paging<GiftCardRecord>>();
export const postApiPromotionWebCampaignPagingPromotionCampaign = post('/api/promotion/web/campaign/pagingPromotionCampaign', 'readOnly').body();
/**
 * A POST declared with `query` where its neighbours use `body`. Keep that when copying a line.
 */
export const postApiPromotionWebCampaignSimpleInfo = post('/api/promotion/web/campaign/simpleInfo', 'readOnly').query();
/**
 * Takes a list of receipts in one request. `batch` and `receive` ask for nothing, so
 * `isRepeatable` is false and a second try counts as harmful.
 */
export const postApiPromotionWebCouponBatchReceiveCampaignCoupon = post('/api/promotion/web/coupon/batchReceiveCampaignCoupon').body<CampaignCouponReceipt[], BatchReceiveResult>();
export const postApiPromotionWebCouponQueryCampaignCoupon = post('/api/promotion/web/coupon/queryCampaignCoupon', 'readOnly').body<CampaignCouponQuery, CampaignCoupons[]>();
/**
 * Takes just the promotion's id and answers with one campaign, whereas `queryCampaignCoupon`
 * answers with a list.
 */
export const postApiPromotionWebCouponQueryCampaignCouponByPromotionId = post('/api/promotion/web/coupon/queryCampaignCouponByPromotionId', 'readOnly').body<{ promotionId: Id }, CouponCampaign>();
/**
 * Takes a single receipt of the type that the batch request takes in a list. It declares no answer
 * type, so there is no result per coupon to read.
 */
export const postApiPromotionWebCouponReceiveCampaignCoupon = post('/api/promotion/web/coupon/receiveCampaignCoupon').body<CampaignCouponReceipt>();

/**
 * The underscore separates words too: `marketing_PagingBenefitCampaignLinkBOFlow` yields `paging`,
 * which makes the address a question for `isRepeatable`.
 */
export const getBenefitCoupons = lowCode('/api/brontal/flow/marketing_PagingBenefitCampaignLinkBOFlow', 'readOnly')<BenefitLinkQuery, Paging<BenefitLink>>();
