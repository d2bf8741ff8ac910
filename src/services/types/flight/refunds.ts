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
