import type { FlightOrder, OrderAnclProduct, OrderPassenger } from '@/services/types/flight/orders';
import { createStore } from '@/utils/create-store';
import type { RefundReasonOption } from './request-refund/refund-reasons';

/** What a refund is asked for, on its way from the application to its confirmation. */
export const useRefundStore = createStore({
  orderDetail: {} as FlightOrder,
  /** Whose tickets are given back. */
  refundList: [] as OrderPassenger[],
  /** Extras of the whole order that are given back, too. */
  refundServiceList: [] as OrderAnclProduct[],
  refundReason: null as RefundReasonOption | null,
  refundRemark: '',
});

export const {
  setOrderDetail: updateOrderDetail,
  setRefundList: updateRefundList,
  setRefundServiceList: updateRefundServiceList,
  setRefundReason: updateRefundReason,
  setRefundRemark: updateRefundRemark,
} = useRefundStore.getState();
