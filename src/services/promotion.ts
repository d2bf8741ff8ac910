// biome-ignore-all format: a table reads best with a line for each address
import { post } from './endpoint';
import type {
  BatchReceiveResult,
  CampaignCouponQuery,
  CampaignCouponReceipt,
  CampaignCoupons,
} from './types/promotion';

export const postApiPromotionWebCampaignPagingPromotionCampaign = post.body('/api/promotion/web/campaign/pagingPromotionCampaign');
export const postApiPromotionWebCampaignSimpleInfo = post.query('/api/promotion/web/campaign/simpleInfo');
export const postApiPromotionWebCouponBatchReceiveCampaignCoupon = post.body<CampaignCouponReceipt[], BatchReceiveResult>('/api/promotion/web/coupon/batchReceiveCampaignCoupon');
export const postApiPromotionWebCouponQueryCampaignCoupon = post.body<CampaignCouponQuery, CampaignCoupons[]>('/api/promotion/web/coupon/queryCampaignCoupon');
export const postApiPromotionWebCouponReceiveCampaignCoupon = post.body<CampaignCouponReceipt>('/api/promotion/web/coupon/receiveCampaignCoupon');
