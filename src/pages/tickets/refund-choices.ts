import type { FlightOrder, OrderAnclProduct, OrderPassenger } from '@/services/types/flight/orders';
import type { RefundReasonOption } from './refund-reasons';

/** The choices for a refund, passed from the request to its confirmation. */
export interface RefundChoices {
  orderDetail: FlightOrder;
  itemId?: string;
  /** The passengers whose tickets are refunded. */
  refundList: OrderPassenger[];
  /** Refunded extras of the whole order. */
  refundServiceList: OrderAnclProduct[];
  refundReason: RefundReasonOption | null;
  refundRemark: string;
}
