import { getOrderDetail } from '@/services/flight/flight';
import { quietly } from '@/services/quietly';
import { postApiTradeOrderPayResultQuery } from '@/services/trade';
import type { FlightOrder, OrderNumber, TktOrderPayInfo } from '@/services/types/flight/orders';
import type { PaymentQuery, PaymentResult } from '@/services/types/trade/payments';
import { PAYMENT_RESULT_STATUS, PAYMENT_STATUS } from './constants/payment';

const { SUCCESS, FAILED } = PAYMENT_RESULT_STATUS;
type Result = typeof SUCCESS | typeof FAILED;

const PAUSE = 3000;

declare const stoppable: unique symbol;
/** A wait that can be ended. What `then` or an async function makes of it can't be. */
export type Poll<Outcome> = Promise<Outcome> & { readonly [stoppable]: true };

/** The running polls, each with what ends it. */
const polls = new Map<Promise<unknown>, () => void>();

/** Asks at once and then after each pause, until an answer says more than that the payment is pending. */
function poll<Outcome>(ask: () => Promise<Outcome | undefined>) {
  let timer: ReturnType<typeof setTimeout>;
  const result = new Promise<Outcome>(resolve => {
    async function next() {
      // A question without an answer says nothing about the payment, and a toast for each would cover the page.
      const outcome = await quietly(ask).catch(() => undefined);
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
 * Waits until the back end knows whether a mall order was paid.
 *
 *     const payment = fetchPaymentResultInterval({ contractId, payUniqueKey: tradeId });
 *     payment.then(({ result, data }) => show(result, data.paymentRecord));
 *     return () => stopIntervalRequest(payment);
 */
export function fetchPaymentResultInterval(query: PaymentQuery) {
  return poll<{ result: Result; data: PaymentResult }>(async () => {
    const data = (await postApiTradeOrderPayResultQuery(query)) ?? {};
    const status = data.paymentRecord?.recordStatus;
    if (status === PAYMENT_STATUS.PENDING) return undefined;
    return { result: status === PAYMENT_STATUS.SUCCESS ? SUCCESS : FAILED, data };
  });
}

interface TicketPayment {
  orderPayInfo?: TktOrderPayInfo;
  orderInfo: FlightOrder['orderInfo'];
}

/** One payment of a flight order: its number, and what it is for. */
type TicketPurchase = Pick<TktOrderPayInfo, 'payOrderNo' | 'itemId' | 'anclOrderId'>;

const isSame = (one?: number | string, other?: number | string) => String(one ?? '') === String(other ?? '');

const isFor = (payment: TktOrderPayInfo, { itemId, anclOrderId }: TicketPurchase) =>
  anclOrderId ? isSame(payment.anclOrderId, anclOrderId) : !!itemId && isSame(payment.itemId, itemId);

/** What an order knows of the payment for one of its parts, whichever attempt it was. */
export const findPaymentFor = (order: FlightOrder | undefined, purchase: TicketPurchase) =>
  order?.orderPayInfos?.find(payment => isFor(payment, purchase));

/**
 * A payment without a number is known by what it is for: an order may hold others without one. What another
 * attempt has paid is paid.
 */
export function findTicketPayment(order: FlightOrder | undefined, purchase: TicketPurchase) {
  const { payOrderNo } = purchase;
  const attempt = order?.orderPayInfos?.find(
    payment => isSame(payment.payOrderNo, payOrderNo) && (!!payOrderNo || isFor(payment, purchase)),
  );
  const latest = findPaymentFor(order, purchase);
  return attempt ?? (resultOfTicketPayment(latest) === SUCCESS ? latest : undefined);
}

/** Nothing while it is pending. A payment that the order doesn't know has failed. */
export function resultOfTicketPayment(payment?: TktOrderPayInfo): Result | undefined {
  const status = String(payment?.payStatus ?? '');
  if (status === '0') return undefined;
  return status === '1' ? SUCCESS : FAILED;
}

/** The same for one payment of a flight order. */
export function fetchTktPaymentResultInterval(
  query: OrderNumber,
  payOrderNo?: string,
  purchase?: Omit<TicketPurchase, 'payOrderNo'>,
) {
  return poll<{ payStatus: Result; data: TicketPayment }>(async () => {
    const { resultData } = await getOrderDetail(query);
    const orderPayInfo = findTicketPayment(resultData, { ...purchase, payOrderNo });
    const payStatus = resultOfTicketPayment(orderPayInfo);
    return payStatus && { payStatus, data: { orderPayInfo, orderInfo: resultData?.orderInfo } };
  });
}

/** Ends this wait, or all of them. What is ended brings no result any more. */
export function stopIntervalRequest(payment?: Poll<unknown>) {
  for (const running of payment ? [payment] : [...polls.keys()]) {
    polls.get(running)?.();
    polls.delete(running);
  }
}
