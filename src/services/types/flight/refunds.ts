import type { Id } from '../query';
import type { FlightOrder } from './orders';
import type { FlightOrderCoupon } from './payments';

/** An extra that is given back. */
export interface RefundedExtra {
  subOrderId?: Id;
  quantity?: number;
}

export interface RefundQuery {
  orderNo: string;
  ticketRefundInfos: { ticketId?: Id; anclProducts?: RefundedExtra[] }[];
  /** The passenger isn't the reason: the airline looks into it, and may keep no fee. */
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
  /** Addresses of the pictures that prove the reason. */
  refundAnnexs?: string[];
  refundRemark?: string;
  /** What the passenger was told, with what a coupon adds. */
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
  /** One when absent. */
  quantity?: number;
}

/** A coupon that lowers the fee of a refund. */
export interface RefundCoupon extends FlightOrderCoupon {
  /** What it adds to the refund. */
  couponCash?: number;
  couponPoint?: number;
}

/** What a refund would pay back. Money is in yuan. */
export interface RefundAmountReply {
  /** All money that comes back. */
  refundMoney?: number;
  /** The same without the product that the ticket was exchanged for. */
  refundCash?: number;
  refundPoint?: number;
  /** Those that were paid with and come back. */
  coupons?: unknown[];
  /** What the flights that are refunded were paid with. */
  cashPayInfo?: PricedLine[];
  pointPayInfo?: PricedLine[];
  /** The extras that are given back with the tickets, by kind. A line's price is that of all its pieces. */
  orderAnclProducts?: {
    productType?: string;
    money?: number;
    details?: { productCode?: string; productName?: string; quantity?: number; price?: number }[];
  }[];
  deductionMoney?: number;
  deductionDetails?: DeductionLine[];
  deductionPoint?: number;
  deductionPoints?: DeductionLine[];
  /** On offer for this refund. */
  refundCouponInfos?: { ticketId: Id; flightCouponInfos?: RefundCoupon[] }[];
  /** A `BoxRefundInfo` as JSON. */
  boxRefundInfo?: string;
}

/** The product that a ticket was exchanged for. */
export interface BoxRefundInfo {
  /** Its share of the payment, or else what was paid for it. */
  dividePaidAmt?: number | null;
  actualPaidAmt?: number | null;
  /** What gift cards have paid of it. */
  cardPaidAmt?: number;
  feeAmt?: number;
  confirmRefundAmt?: number;
  /** What comes back to the gift cards. */
  cardRefundAmt?: number;
  /** HTML. */
  feeRuleDesc?: string;
}

/** How far a refund has come: asked for, looked at, refused, on its way, arrived or failed. */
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
  /** The order. Its tickets and extras that are refunded name the refund. */
  orderDetailRes?: FlightOrder;
}
