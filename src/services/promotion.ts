// biome-ignore-all format: a table reads best with a line for each address
import { post } from './endpoint';
import type {
  BatchReceiveResult,
  CampaignCouponQuery,
  CampaignCouponReceipt,
  CampaignCoupons,
} from './types/promotion';

export const postApiPromotionWebCampaignPagingPromotionCampaign = post('/api/promotion/web/campaign/pagingPromotionCampaign').body();
export const postApiPromotionWebCampaignSimpleInfo = post('/api/promotion/web/campaign/simpleInfo').query();
export const postApiPromotionWebCouponBatchReceiveCampaignCoupon = post('/api/promotion/web/coupon/batchReceiveCampaignCoupon').body<CampaignCouponReceipt[], BatchReceiveResult>();
export const postApiPromotionWebCouponQueryCampaignCoupon = post('/api/promotion/web/coupon/queryCampaignCoupon').body<CampaignCouponQuery, CampaignCoupons[]>();
export const postApiPromotionWebCouponReceiveCampaignCoupon = post('/api/promotion/web/coupon/receiveCampaignCoupon').body<CampaignCouponReceipt>();
