import type { Id } from '../query';
import type { FlightOrder } from './orders';
import type { FlightOrderCoupon } from './payments';

/** An extra to refund. */
export interface RefundedExtra {
  subOrderId?: Id;
  quantity?: number;
}

export interface RefundQuery {
  orderNo: string;
  ticketRefundInfos: { ticketId?: Id; anclProducts?: RefundedExtra[] }[];
  /** The passenger isn't the cause. The airline checks this and may charge no fee. */
  passive?: boolean;
  /** Extras of the whole order. */
  refundAnclProducts?: RefundedExtra[];
}

export interface RefundApplication extends RefundQuery {
  refundCouponInfo?: {
    ticketId?: Id;
    flightCouponInfos: { id: Id; couponCash: number; couponPoint: number }[];
  } | null;
  refundReason?: string;
  /** URLs of pictures that prove the reason. */
  refundAnnexs?: string[];
  refundRemark?: string;
  /** Displayed amount, including the coupon. */
  refundTotalMoney?: number;
  contacts?: { name?: string; mobile?: string };
}

export interface PricedLine {
  price: number;
  quantity: number;
}

export interface DeductionLine {
  title?: string;
  price: number;
  /** Default is 1. */
  quantity?: number;
}

/** A coupon that reduces the refund fee. */
export interface RefundCoupon extends FlightOrderCoupon {
  /** Additional refund. */
  couponCash?: number;
  couponPoint?: number;
}

/** Preview of a refund. Money is in yuan. */
export interface RefundAmountReply {
  /** Total refund in money. */
  refundMoney?: number;
  /** Same, without the product that was exchanged for the ticket. */
  refundCash?: number;
  refundPoint?: number;
  /** Used coupons that are returned. */
  coupons?: unknown[];
  /** Original payment of the refunded flights. */
  cashPayInfo?: PricedLine[];
  pointPayInfo?: PricedLine[];
  /** Extras refunded with the tickets, grouped by type. `price` is the total of a line. */
  orderAnclProducts?: {
    productType?: string;
    money?: number;
    details?: { productCode?: string; productName?: string; quantity?: number; price?: number }[];
  }[];
  deductionMoney?: number;
  deductionDetails?: DeductionLine[];
  deductionPoint?: number;
  deductionPoints?: DeductionLine[];
  /** Coupons that can be used for this refund. */
  refundCouponInfos?: { ticketId: Id; flightCouponInfos?: RefundCoupon[] }[];
  /** JSON of a `BoxRefundInfo`. */
  boxRefundInfo?: string;
}

/** Refund of the product that was exchanged for the ticket. */
export interface BoxRefundInfo {
  /** Paid amount: its share of the payment, or else the whole price. */
  dividePaidAmt?: number | null;
  actualPaidAmt?: number | null;
  /** Part paid with gift cards. */
  cardPaidAmt?: number;
  feeAmt?: number;
  confirmRefundAmt?: number;
  /** Part refunded to gift cards. */
  cardRefundAmt?: number;
  /** HTML. */
  feeRuleDesc?: string;
}

/** Requested, under review, rejected, in progress, refunded or failed. */
export type RefundStatus =
  | 'REQUEST'
  | 'PRINTAUDIT'
  | 'FIRSTAUDIT'
  | 'FISTREFUSED'
  | 'SENCONDREFUSED'
  | 'REFUNDING'
  | 'REFUND'
  | 'REFUNDPAID'
  | 'REFUNDFAIL';

export interface RefundRecord {
  refundId: Id;
  status?: RefundStatus;
  applyReason?: string;
  /** Pictures that prove the reason. */
  refundAnnexs?: { url?: string }[];
  applyRemark?: string;
  contactName?: string;
  contactPhone?: string;
  /** The order. Its refunded tickets and extras have the `refundId`. */
  orderDetailRes?: FlightOrder;
}
