import { useEffect, useState } from 'react';
import { postApiTradeOrderPayResultQuery } from '@/services/trade';
import type { PaymentQuery, PaymentResult } from '@/services/types/trade/payments';
import { PAYMENT_RESULT_STATUS } from '@/utils/constants/payment';
import { useRecord } from '@/utils/hooks/use-record';
import { fetchPaymentResultInterval, stopIntervalRequest } from '@/utils/payments/payment-polling';
import { stateOf } from '@/utils/payments/payment-rules';

const { PENDING } = PAYMENT_RESULT_STATUS;

/** Asks the back end whether the payment of a mall order has arrived, until it knows. */
export function useMallPayment(query: PaymentQuery) {
  const { answer, loading } = useRecord(postApiTradeOrderPayResultQuery, query);
  const [settled, setSettled] = useState<PaymentResult>();
  const result = settled ?? answer;
  const status = result ? stateOf(result.paymentRecord?.recordStatus) : PENDING;

  const isWaiting = !loading && status === PENDING;
  const { contractId, payUniqueKey } = query;
  useEffect(() => {
    if (!isWaiting) return;
    const poll = fetchPaymentResultInterval({ contractId, payUniqueKey });
    poll.then(({ data }) => setSettled(data));
    return () => stopIntervalRequest(poll);
  }, [isWaiting, contractId, payUniqueKey]);

  return { status, loading, ...result };
}
