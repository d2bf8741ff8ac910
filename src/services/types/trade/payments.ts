import type { Id } from '../query';
import type { TradeOrder } from './orders';

/** An order of a mall purchase and the payment that belongs to it. */
export interface PaymentQuery {
  contractId: Id;
  payUniqueKey: Id;
}

export interface PaymentResult {
  /** `recordStatus` is "PAY_SUCCESS", "PAY_PENDING" or says that it failed. */
  paymentRecord?: { recordStatus?: string; updatedAt?: number; tradeAmt?: number; payChannel?: string };
  tradeContract?: { contractCode?: string; tradeOrderList?: TradeOrder[] };
}

export interface EarlierPayment {
  /** "PAY_SUCCESS", "PAY_PENDING" or another. */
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
  /** Of a web page to pay on. */
  redirectUrl?: string;
  /** For Alipay the signed order in `orderStr`, for another payment app all that it gets. */
  redirectInfo?: { orderStr?: string } & Record<string, unknown>;
  paymentRecordId?: Id;
  /** The buying group is full. */
  error?: unknown;
}

export interface Cashier {
  paymentOrderId?: Id;
  /** Seconds. */
  expireDuration?: number;
  cashierChannelTOList?: { payProductCode?: string; payAmount?: number }[];
}
