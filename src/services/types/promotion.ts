import type { MemberCoupon } from './coupon';
import type { Id, QueryParams, QueryValue } from './query';
import type { GiftCard } from './trade/checkout';

export interface CampaignCouponQuery {
  skuId: Id;
  shopID: number;
  /** Id of the shop's merchant. */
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
  /** Coupons that were not received. */
  couponIds?: Id[];
}

/** A campaign that gives away coupons. */
export interface CouponCampaign {
  coupons?: MemberCoupon[];
  promotionCampaignInfo?: {
    /** Timestamp. */
    promotionCampaignStartTime?: number;
    promotionCampaignEndTime?: number;
    promotionCampaignStatusDict?: 'DRAFT' | 'INIT' | 'ACTIVE' | 'ENDED';
    /** HTML. */
    extraJson?: string;
    /** Only verified members can get the coupons. */
    verifyMemberJoinLimit?: boolean;
  };
}

export interface BenefitLinkQuery {
  campaign: { id: QueryValue<Id> };
  queryParams: QueryParams;
}

/** A coupon of a benefit campaign. */
export interface BenefitLink {
  id: number;
  benefit?: { id?: number; name?: string; description?: string; couponCondition?: string };
  campaign?: { id?: number };
}

export interface GiftCardCounts {
  availableCount?: number;
  expiredCount?: number;
  usedCount?: number;
}

export interface OwnedGiftCard extends Omit<GiftCard, 'available'> {
  /** Remaining amount. */
  balance?: number;
}

/** A payment with a gift card, or a refund to it. */
export interface GiftCardRecord {
  id: number;
  /** Order id. */
  eventId?: Id;
  /** 1 is a payment, any other value a refund. */
  type?: number;
  delta?: number;
  createdAt?: number;
  /** Remaining amount after it. */
  remain?: number;
}
