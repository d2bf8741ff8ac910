/*
 * Combines a first query of the payment result with polling while the status is pending. The
 * polled result replaces the first answer, and the status is derived from whichever of them is in
 * use.
 */
import { useEffect, useState } from 'react';
import { postApiTradeOrderPayResultQuery } from '@/services/trade';
import type { PaymentQuery, PaymentResult } from '@/services/types/trade/payments';
import { PAYMENT_RESULT_STATUS } from '@/utils/constants/payment';
import { useRecord } from '@/utils/hooks/use-record';
import { fetchPaymentResultInterval, stopIntervalRequest } from '@/utils/payments/payment-polling';
import { getPaymentState } from '@/utils/payments/payment-rules';

const { SUCCESS, PENDING } = PAYMENT_RESULT_STATUS;

/**
 * Polls the back end until it knows whether a mall order is paid. A free order may have no payment record.
 */
export function useMallPayment(query: PaymentQuery, isFree: boolean) {
  const { answer, loading } = useRecord(postApiTradeOrderPayResultQuery, query);
  const [settled, setSettled] = useState<PaymentResult>();
  const result = settled ?? answer;
  const recordStatus = result?.paymentRecord?.recordStatus;
  const answeredStatus = result ? getPaymentState(recordStatus) : PENDING;
  // A record's status beats `isFree`: a free order with a failed record counts as failed. Without
  // a record status it counts as paid, even before the first answer.
  const status = isFree && !recordStatus ? SUCCESS : answeredStatus;

  const isWaiting = !loading && status === PENDING;
  const { contractId, payUniqueKey } = query;
  // Depends on the two ids and not on `query`, because a caller that builds a new object at each
  // render would otherwise restart the polling each time.
  useEffect(() => {
    if (!isWaiting) return;
    const poll = fetchPaymentResultInterval({ contractId, payUniqueKey });
    poll.then(({ data }) => setSettled(data));
    return () => stopIntervalRequest(poll);
  }, [isWaiting, contractId, payUniqueKey]);

  return { status, loading, ...result };
}
