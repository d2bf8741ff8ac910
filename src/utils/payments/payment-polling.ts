import { getOrderDetail } from '@/services/flight/flight';
import { postApiTradeOrderPayResultQuery } from '@/services/trade';
import type { FlightOrder, OrderNumber, TktOrderPayInfo } from '@/services/types/flight/orders';
import type { PaymentQuery, PaymentResult } from '@/services/types/trade/payments';
import { PAYMENT_RESULT_STATUS } from '../constants/payment';
import { findAttempt, getPaymentState, type PaidPart, type PaymentState } from './payment-rules';

const { PENDING } = PAYMENT_RESULT_STATUS;
type Result = Exclude<PaymentState, typeof PENDING>;

const PAUSE = 3000;

declare const stoppable: unique symbol;
/** A promise that `stopIntervalRequest` accepts. A promise derived from it, with `then` or `async`, isn't one. */
type Poll<Outcome> = Promise<Outcome> & { readonly [stoppable]: true };

/** Running polls, with the function that stops each. */
const polls = new Map<Promise<unknown>, () => void>();

/** Sends a request at once and then after each pause, until the payment is no longer pending. */
function poll<Outcome>(getOutcome: () => Promise<Outcome | undefined>) {
  let timer: ReturnType<typeof setTimeout>;
  const result = new Promise<Outcome>(resolve => {
    async function next() {
      // A failed request says nothing about the payment. The request client shows the error.
      const outcome = await getOutcome().catch(() => undefined);
      if (!polls.has(result)) return;
      if (!outcome) {
        timer = setTimeout(next, PAUSE);
        return;
      }
      polls.delete(result);
      resolve(outcome);
    }
    next();
  });
  polls.set(result, () => clearTimeout(timer));
  return result as Poll<Outcome>;
}

/**
 * Polls until a mall order's payment succeeds or fails.
 *
 *     const payment = fetchPaymentResultInterval({ contractId, payUniqueKey: tradeId });
 *     payment.then(({ result, data }) => show(result, data.paymentRecord));
 *     return () => stopIntervalRequest(payment);
 */
export function fetchPaymentResultInterval(query: PaymentQuery) {
  return poll<{ result: Result; data: PaymentResult }>(async () => {
    const data = (await postApiTradeOrderPayResultQuery(query)) ?? {};
    const result = getPaymentState(data.paymentRecord?.recordStatus);
    return result === PENDING ? undefined : { result, data };
  });
}

interface TicketPayment {
  orderPayInfo?: TktOrderPayInfo;
  orderInfo: FlightOrder['orderInfo'];
}

/** Same for a payment of a flight order. A payment that the order doesn't contain has failed. */
export function fetchTktPaymentResultInterval(query: OrderNumber, payOrderNo?: string, part?: PaidPart) {
  return poll<{ payStatus: Result; data: TicketPayment }>(async () => {
    const { resultData } = await getOrderDetail(query);
    const orderPayInfo = findAttempt(resultData ?? {}, { ...part, payOrderNo });
    const payStatus = getPaymentState(orderPayInfo?.payStatus);
    if (payStatus === PENDING) return undefined;
    return { payStatus, data: { orderPayInfo, orderInfo: resultData?.orderInfo } };
  });
}

/** Stops one poll, or all of them. The promise of a stopped poll never resolves. */
export function stopIntervalRequest(payment?: Poll<unknown>) {
  for (const running of payment ? [payment] : [...polls.keys()]) {
    polls.get(running)?.();
    polls.delete(running);
  }
}
