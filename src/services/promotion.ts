// biome-ignore-all format: a table reads best with a line for each address
import { post } from './endpoint';
import type {
  BatchReceiveResult,
  CampaignCouponQuery,
  CampaignCouponReceipt,
  CampaignCoupons,
} from './types/promotion';

/** Binds the gift card with this secret code to the member. */
export const postApiPromotionUserCardExchange = post('/api/promotion/user/card/exchange').body<{ resourceCode: string }>();
export const postApiPromotionWebCampaignPagingPromotionCampaign = post('/api/promotion/web/campaign/pagingPromotionCampaign').body();
export const postApiPromotionWebCampaignSimpleInfo = post('/api/promotion/web/campaign/simpleInfo').query();
export const postApiPromotionWebCouponBatchReceiveCampaignCoupon = post('/api/promotion/web/coupon/batchReceiveCampaignCoupon').body<CampaignCouponReceipt[], BatchReceiveResult>();
export const postApiPromotionWebCouponQueryCampaignCoupon = post('/api/promotion/web/coupon/queryCampaignCoupon').body<CampaignCouponQuery, CampaignCoupons[]>();
export const postApiPromotionWebCouponReceiveCampaignCoupon = post('/api/promotion/web/coupon/receiveCampaignCoupon').body<CampaignCouponReceipt>();
