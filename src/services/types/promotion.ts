import type { MemberCoupon } from './coupon';
import type { Id, QueryParams, QueryValue } from './query';
import type { GiftCard } from './trade/checkout';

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

/** A campaign that gives coupons away. */
export interface CouponCampaign {
  coupons?: MemberCoupon[];
  promotionCampaignInfo?: {
    /** Milliseconds. */
    promotionCampaignStartTime?: number;
    promotionCampaignEndTime?: number;
    promotionCampaignStatusDict?: 'DRAFT' | 'INIT' | 'ACTIVE' | 'ENDED';
    /** Rich text. */
    extraJson?: string;
    /** Only certified members receive something. */
    verifyMemberJoinLimit?: boolean;
  };
}

export interface BenefitLinkQuery {
  campaign: { id: QueryValue<Id> };
  queryParams: QueryParams;
}

/** A coupon that a benefit campaign gives. */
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
  /** What is left on it. */
  balance?: number;
}

/** Money that went from a gift card, or came back to it. */
export interface GiftCardRecord {
  id: number;
  /** The order. */
  eventId?: Id;
  /** 1: it has paid. Otherwise the money came back. */
  type?: number;
  delta?: number;
  createdAt?: number;
  /** What was left then. */
  remain?: number;
}
