import type { FlightOrder, OrderAnclProduct, OrderPassenger } from '@/services/types/flight/orders';
import type { RefundReasonOption } from './refund-reasons';

/** What a refund is asked for, as the application hands it to its confirmation. */
export interface RefundChoices {
  orderDetail: FlightOrder;
  /** Whose tickets are given back. */
  refundList: OrderPassenger[];
  /** Extras of the whole order that are given back, too. */
  refundServiceList: OrderAnclProduct[];
  refundReason: RefundReasonOption | null;
  refundRemark: string;
}
