import type { BusinessType, CouponService } from './codes';
import type { Id, QueryParams, QueryValue } from './query';

export type MemberCouponStatus = 'NOTUSE' | 'PART_USE' | 'USE' | 'FREEZE' | 'INVALID';

/** Takes off an amount, a share of the price or the delivery fee, or is exchanged for something. */
export type CouponKind = 'CASH' | 'DISCOUNT' | 'SHIPPING' | 'ITEM';

/** A coupon that the member has or can receive. */
export interface MemberCoupon {
  id: number;
  /** The campaign that offers it. */
  promotionCampaignID?: Id;
  /** Milliseconds. */
  endTime?: number;
  coupon?: Coupon;
  discount?: {
    discountContents?: {
      /** An amount of money; for a discount coupon the rate, 0 for an exchange coupon. */
      discount?: { fee?: { value?: { value?: number } } };
      /** A JSON text: `CouponUseCondition`. */
      useCondition?: string;
      /** What it does to the price. */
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
  /** "FIXMONTH" is valid as `validDateDisplay` says, "FIXDAY" for `validDays` after receiving it. */
  durationTypeDict?: 'FIXMONTH' | 'FIXDAY';
  startTime?: number;
  endTime?: number;
  /** These dates win over the times. */
  couponStartDate?: number | string;
  couponEndDate?: number | string;
  /** 0: valid from the day of receiving it. */
  intervalDays?: number;
  validDays?: number;
  validDateDisplay?: string;
  scopeIds?: Id[];
  couponCategory?: 'MEMBER_MARKETING' | 'AVIATION_MARKETING';
  productType?: CouponService;
  itemType?: string;
  businessType?: BusinessType;
  couponTypeDict?: CouponKind;
  /** Wins over the other one. */
  extendType?: CouponKind;
}

export interface CouponUseCondition {
  operator?: string;
  /** `left` is "AMOUNT" or "QUANTITY", `right` the least of it. */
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

/** A product that was received for a coupon code. */
export interface ReceivedProduct {
  id?: number;
  item?: { id?: number; shopId?: number };
}

/** A coupon that a code has become, and what it pays for. */
export interface ReceivedInstance {
  couponOwnerInfoId?: number;
  couponEffectScopeSku?: { skus?: ReceivedProduct[] };
}

/** Where a coupon code comes from and what it can be exchanged for. */
export interface CouponEffectScope {
  skus?: { skuName?: string }[];
  channels?: string[];
}

/** All that is known of one coupon. */
export interface CouponInstanceDetail {
  couponInstanceId?: Id;
  couponName?: string;
  /** Of one that was received by a code. */
  couponCode?: string;
  couponTypeDict?: string;
  status?: MemberCouponStatus;
  discount?: {
    /** "DISCOUNT" has a rate in `fee`, such as 8.5 for 15 % off, the others an amount. */
    discountMethodDict?: string;
    discountValue?: { fee?: number };
    discountThresholds?: { thresholdDict?: string; thresholdValue?: number }[];
  };
  /** Texts, as they show. */
  sendTime?: string;
  useTime?: string;
  validPeriod?: string;
  useOrderNo?: string;
  /** Of the order in which somebody else has sold it. */
  outerOrderNo?: string;
  channels?: { channelName?: string }[];
  notes?: string;
}
