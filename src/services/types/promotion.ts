import type { MemberCoupon } from './coupon';
import type { Id } from './query';

export interface CampaignCouponQuery {
  skuId: Id;
  shopID: number;
  /** The merchant of the shop. */
  entityId?: Id;
}

export interface CampaignCoupons {
  promotionCampaignID: number;
  coupons?: MemberCoupon[];
}

export interface CampaignCouponReceipt {
  couponID: Id;
  promotionCampaignID: Id;
  userID?: Id;
}

export interface BatchReceiveResult {
  isSuccess?: boolean;
  /** The coupons that were not received. */
  couponIds?: Id[];
}
