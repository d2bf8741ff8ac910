import { useEffect, useState } from 'react';
import { getOrderDetail } from '@/services/flight/flight';
import type { FlightOrder } from '@/services/types/flight/orders';
import { PAYMENT_RESULT_STATUS } from '@/utils/constants/payment';
import { useRecord } from '@/utils/hooks/use-record';
import { settlePayments } from '@/utils/payments/open-payments';
import { fetchTktPaymentResultInterval, stopIntervalRequest } from '@/utils/payments/payment-polling';
import { findAttempt, getPaymentState, type PaymentAttempt } from '@/utils/payments/payment-rules';

const { SUCCESS, PENDING, FAILED } = PAYMENT_RESULT_STATUS;

interface TicketPaymentQuery extends PaymentAttempt {
  orderNo?: string;
  /** A free order may have no payment record. */
  isFree: boolean;
  /** The payment app reported a failure. The back end may never hear of it, or still receive the money. */
  hasFailed: boolean;
}

/** Polls the back end until it knows whether the payment has arrived. */
export function useTicketPayment({
  orderNo,
  payOrderNo,
  itemId,
  anclOrderId,
  isFree,
  hasFailed,
}: TicketPaymentQuery) {
  const { answer, loading } = useRecord(getOrderDetail, orderNo ? { orderNo } : undefined);
  const [settled, setSettled] = useState<Pick<FlightOrder, 'orderInfo' | 'orderPayInfos'>>();
  const order = settled ?? answer?.resultData;
  const payment = order && findAttempt(order, { payOrderNo, itemId, anclOrderId });
  const answeredStatus = answer || settled ? getPaymentState(payment?.payStatus) : PENDING;
  const status = isFree ? SUCCESS : answeredStatus;

  const isWaiting = !!orderNo && !loading && status === PENDING;
  useEffect(() => {
    if (!isWaiting || !orderNo) return;
    const poll = fetchTktPaymentResultInterval({ orderNo }, payOrderNo, { itemId, anclOrderId });
    poll.then(({ data: { orderInfo, orderPayInfo } }) =>
      setSettled({ orderInfo, orderPayInfos: orderPayInfo && [orderPayInfo] }),
    );
    return () => stopIntervalRequest(poll);
  }, [isWaiting, orderNo, payOrderNo, itemId, anclOrderId]);

  useEffect(() => {
    if (orderNo && order && status !== PENDING) settlePayments(orderNo, order);
  }, [orderNo, order, status]);

  return {
    status: hasFailed && status === PENDING ? FAILED : status,
    payment,
    orderInfo: order?.orderInfo,
    loading,
  };
}
