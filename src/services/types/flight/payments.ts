import type { CouponService } from '../codes';
import type { Id } from '../query';

export interface FlightOrderCoupon {
  id: Id;
  couponName?: string;
  couponOwnerStatus?: 'NOTUSE' | 'USE' | 'INVALID' | 'FREEZE';
  /** The extra or ticket that it reduces. */
  productType?: CouponService;
  /** A text, or a timestamp. */
  startTime?: number | string;
  endTime?: number | string;
  notes?: string;
  discount?: {
    discountMethodDict?: 'DEDUCTION' | 'DISCOUNT';
    /** Amount, or the remaining price in tenths. */
    discountValue?: { fee?: number };
    discountThresholds?: { thresholdValue?: number }[];
  };
}

/** How much of an order can be paid with points. */
export interface PointOffer {
  availableAmt?: number;
  usePointAmt?: number;
  pointDiscountAmt?: number;
}

export interface PayWays {
  channelList?: { paychannel?: string; payway?: string }[];
}

export interface OrderPayment {
  orderId: string;
  /** The order item, or the separate order of extras. */
  itemId?: Id;
  anclOrderId?: Id;
  /** Missing if the order has no possible discounts. */
  payway?: string;
  payChannel?: string;
  amount: number;
  /** Amount after the discounts. */
  cash: number;
  couponIds?: Id[];
  point?: number;
  /** MD5 hash. */
  pointPassword?: string;
}

export interface StartedPayment {
  /** URL, signed order or JSON, depending on the channel. */
  payData?: unknown;
  payOrderNo?: string;
}
