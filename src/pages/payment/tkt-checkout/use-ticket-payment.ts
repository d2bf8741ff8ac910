import { useEffect, useState } from 'react';
import { getOrderDetail } from '@/services/flight/flight';
import type { FlightOrder } from '@/services/types/flight/orders';
import { PAYMENT_RESULT_STATUS } from '@/utils/constants/payment';
import { useRecord } from '@/utils/hooks/use-record';
import {
  fetchTktPaymentResultInterval,
  findTicketPayment,
  resultOfTicketPayment,
  stopIntervalRequest,
} from '@/utils/payment-polling';
import { setInDoubt } from '../payments-in-doubt';

interface TicketPaymentQuery {
  orderNo?: string;
  payOrderNo?: string;
  itemId?: string;
  anclOrderId?: string;
}

/** Asks the back end whether a payment has arrived, until it knows. */
export function useTicketPayment({ orderNo, payOrderNo, itemId, anclOrderId }: TicketPaymentQuery) {
  const { answer, loading } = useRecord(getOrderDetail, orderNo ? { orderNo } : undefined);
  const [settled, setSettled] = useState<Pick<FlightOrder, 'orderInfo' | 'orderPayInfos'>>();
  const order = settled ?? answer?.resultData;
  const payment = findTicketPayment(order, { payOrderNo, itemId, anclOrderId });
  const result = answer || settled ? resultOfTicketPayment(payment) : undefined;

  const isWaiting = !!orderNo && !loading && !result;
  useEffect(() => {
    if (!isWaiting || !orderNo) return;
    const poll = fetchTktPaymentResultInterval({ orderNo }, payOrderNo, { itemId, anclOrderId });
    poll.then(({ data: { orderInfo, orderPayInfo } }) =>
      setSettled({ orderInfo, orderPayInfos: orderPayInfo && [orderPayInfo] }),
    );
    return () => stopIntervalRequest(poll);
  }, [isWaiting, orderNo, payOrderNo, itemId, anclOrderId]);

  useEffect(() => {
    if (result) setInDoubt(payOrderNo, false);
  }, [result, payOrderNo]);

  return {
    status: result ?? PAYMENT_RESULT_STATUS.PENDING,
    payment,
    orderInfo: order?.orderInfo,
    loading,
  };
}
