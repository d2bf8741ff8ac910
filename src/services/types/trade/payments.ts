import type { Id } from '../query';
import type { TradeOrder } from './orders';

export interface PaymentQuery {
  contractId: Id;
  payUniqueKey: Id;
}

export interface PaymentResult {
  /** `recordStatus` is "PAY_SUCCESS" or "PAY_PENDING". All other values mean a failure. */
  paymentRecord?: { recordStatus?: string; updatedAt?: number; tradeAmt?: number; payChannel?: string };
  tradeContract?: { contractCode?: string; tradeOrderList?: TradeOrder[] };
}

export interface EarlierPayment {
  /** "PAY_SUCCESS", "PAY_PENDING" or another status. */
  paymentRecordStatus?: string;
  paymentRecordId?: Id;
}

export interface FirstPaymentRequest {
  payChannel: string;
  paymentOrderId?: Id;
  contractId?: Id;
}

export interface FirstPayment {
  channel?: string;
  /** URL of the payment page. */
  redirectUrl?: string;
  /** Parameters for the payment app. For Alipay the signed order is in `orderStr`. */
  redirectInfo?: { orderStr?: string } & Record<string, unknown>;
  paymentRecordId?: Id;
  /** Set if the group of a group purchase is full. */
  error?: unknown;
}

export interface Cashier {
  paymentOrderId?: Id;
  /** In seconds. */
  expireDuration?: number;
  cashierChannelTOList?: { payProductCode?: string; payAmount?: number }[];
}
