import type { FlightOrder } from './orders';

export interface RefundQuery {
  orderNo: string;
  ticketRefundInfos: unknown[];
  /** The airline is the reason. */
  passive?: boolean;
  refundAnclProducts?: unknown[];
}

export interface RefundApplication extends RefundQuery {
  refundCouponInfo?: unknown;
  refundReason?: string;
  /** Addresses of the pictures that prove the reason. */
  refundAnnexs?: string[];
  refundRemark?: string;
  refundTotalMoney?: number;
  contacts?: { name?: string; mobile?: string };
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
  refundId: number | string;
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
