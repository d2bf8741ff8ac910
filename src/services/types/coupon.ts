import type { BusinessType, CouponService } from './codes';
import type { Id, QueryParams, QueryValue } from './query';

export type MemberCouponStatus = 'NOTUSE' | 'PART_USE' | 'USE' | 'FREEZE' | 'INVALID';

/** Money off, a percentage off, free delivery, or an item. */
export type CouponKind = 'CASH' | 'DISCOUNT' | 'SHIPPING' | 'ITEM';

/** A coupon that the member owns or can get. */
export interface MemberCoupon {
  id: number;
  /** The campaign that offers it. */
  promotionCampaignID?: Id;
  /** Timestamp. */
  endTime?: number;
  coupon?: Coupon;
  discount?: {
    discountContents?: {
      /** Amount of money. For a discount coupon the rate, for an exchange coupon 0. */
      discount?: { fee?: { value?: { value?: number } } };
      /** JSON of a `CouponUseCondition`. */
      useCondition?: string;
      /** How it changes the price. */
      discountToolDict?: string;
    }[];
  };
  ownerLimit?: { ownerRestLimit?: number; ownerTotalLimit?: number };
}

export interface Coupon {
  id?: number;
  couponId?: number;
  couponName?: string;
  couponStatus?: MemberCouponStatus;
  notes?: string;
  /** "FIXMONTH" coupons are valid as `validDateDisplay` says, "FIXDAY" coupons for `validDays` after receipt. */
  durationTypeDict?: 'FIXMONTH' | 'FIXDAY';
  startTime?: number;
  endTime?: number;
  /** Override `startTime` and `endTime`. */
  couponStartDate?: number | string;
  couponEndDate?: number | string;
  /** Days between receipt and start of validity. */
  intervalDays?: number;
  validDays?: number;
  validDateDisplay?: string;
  scopeIds?: Id[];
  couponCategory?: 'MEMBER_MARKETING' | 'AVIATION_MARKETING';
  productType?: CouponService;
  itemType?: string;
  businessType?: BusinessType;
  couponTypeDict?: CouponKind;
  /** Overrides `couponTypeDict`. */
  extendType?: CouponKind;
}

export interface CouponUseCondition {
  operator?: string;
  /** `left` is "AMOUNT" or "QUANTITY", `right` the minimum. */
  conditions?: { left?: string; right?: string }[];
}

export interface MemberCouponQuery {
  couponStatus?: QueryValue<MemberCouponStatus>;
  queryParams: QueryParams;
  [filter: string]: unknown;
}

export interface AvailableCouponQuery {
  coupon?: { lastQty?: QueryValue<number> };
  couponTypeDict?: QueryValue<string>;
  queryParams: QueryParams;
}

export interface MemberCouponInfo {
  availableQty?: number;
  usedQty?: number;
  invalidQty?: number;
  freezeQty?: number;
}

/** A product received for a coupon code. */
export interface ReceivedProduct {
  id?: number;
  item?: { id?: number; shopId?: number };
}

/** A coupon received for a code, and its products. */
export interface ReceivedInstance {
  couponOwnerInfoId?: number;
  couponEffectScopeSku?: { skus?: ReceivedProduct[] };
}

/** Where a coupon code can be used and what it can be exchanged for. */
export interface CouponEffectScope {
  skus?: { skuName?: string }[];
  channels?: string[];
}

export interface CouponInstanceDetail {
  couponInstanceId?: Id;
  couponName?: string;
  /** Code with which the coupon was received. */
  couponCode?: string;
  couponTypeDict?: string;
  status?: MemberCouponStatus;
  discount?: {
    /** "DISCOUNT" has a rate in `fee`, such as 8.5 for 15 % off. All others have an amount. */
    discountMethodDict?: string;
    discountValue?: { fee?: number };
    discountThresholds?: { thresholdDict?: string; thresholdValue?: number }[];
  };
  /** Formatted texts. */
  sendTime?: string;
  useTime?: string;
  validPeriod?: string;
  useOrderNo?: string;
  /** Number of the order at an external seller. */
  outerOrderNo?: string;
  channels?: { channelName?: string }[];
  notes?: string;
}
