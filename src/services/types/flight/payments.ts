import type { CouponService } from '../codes';
import type { Id } from '../query';

export interface FlightOrderCoupon {
  id: Id;
  couponName?: string;
  couponOwnerStatus?: 'NOTUSE' | 'USE' | 'INVALID' | 'FREEZE';
  /** Names the part of the order that it lowers. */
  productType?: CouponService;
  /** A text, or a moment. */
  startTime?: number | string;
  endTime?: number | string;
  notes?: string;
  discount?: {
    discountMethodDict?: 'DEDUCTION' | 'DISCOUNT';
    /** An amount, or tenths that remain to pay. */
    discountValue?: { fee?: number };
    discountThresholds?: { thresholdValue?: number }[];
  };
}

/** How much of the order points can pay for. */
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
  /** The part of the order that is paid for: tickets, or extras that were bought later. */
  itemId?: Id;
  anclOrderId?: Id;
  /** Missing when there is nothing that could be taken off. */
  payway?: string;
  payChannel?: string;
  amount: number;
  /** The amount without the discount. */
  cash: number;
  couponIds?: Id[];
  point?: number;
  /** A digest. */
  pointPassword?: string;
}

/** A payment that was started. */
export interface StartedPayment {
  /** An address, a signed order or a JSON text: each channel has its own form. */
  payData?: unknown;
  payOrderNo?: string;
}
