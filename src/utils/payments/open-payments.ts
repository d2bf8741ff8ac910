import { appStorage } from '@/platform/storage';
import { getOrderDetail } from '@/services/flight/flight';
import type { FlightOrder } from '@/services/types/flight/orders';
import { PAYMENT_RESULT_STATUS } from '../constants/payment';
import {
  findAttempt,
  findPayment,
  getPaymentState,
  isPaymentFor,
  type PaymentAttempt,
} from './payment-rules';

const { SUCCESS, PENDING } = PAYMENT_RESULT_STATUS;

export interface OpenPayment extends PaymentAttempt {
  orderNo: string;
}

const KEY = 'openPayments';

/** The payments as JSON, if a full phone couldn't store them. */
let unsaved: string | undefined;

/**
 * Payments whose result isn't known yet. They belong to the phone, not to a user: the app may be closed during a
 * payment, and a forgotten payment could be paid twice.
 */
async function getAll(): Promise<OpenPayment[]> {
  try {
    const payments: unknown = JSON.parse(unsaved ?? (await appStorage.get(KEY)) ?? '[]');
    return Array.isArray(payments) ? payments : [];
  } catch {
    return [];
  }
}

let changes: Promise<unknown> = Promise.resolve();

/** Runs one change after the other, so that none overwrites another. */
function change(edit: (payments: OpenPayment[]) => OpenPayment[]) {
  const done = changes.then(async () => {
    const payments = await getAll();
    const next = edit(payments);
    if (next.length !== payments.length || unsaved) {
      const text = JSON.stringify(next);
      // A full phone must not stop the payment.
      unsaved = await appStorage.set(KEY, text).then(
        () => undefined,
        () => text,
      );
    }
    return next;
  });
  changes = done;
  return done;
}

const isSame = (one: OpenPayment) => (other: OpenPayment) =>
  one.orderNo === other.orderNo && one.payOrderNo === other.payOrderNo;

export const rememberPayment = (payment: OpenPayment) => change(all => [...all, payment]);

/** Only for a payment that can't have taken any money. `settlePayments` removes the others. */
export const forgetPayment = (payment: OpenPayment) =>
  change(all => all.filter(each => !isSame(payment)(each)));

export const isOpenPayment = async (payment: OpenPayment) => (await getAll()).some(isSame(payment));

/** Removes the payments that are final according to the order. Returns the order's open payments. */
export async function settlePayments(orderNo: string, order: Pick<FlightOrder, 'orderPayInfos'>) {
  const isOpen = (payment: OpenPayment) => {
    const attempt = findAttempt(order, payment);
    return !attempt || getPaymentState(attempt.payStatus) === PENDING;
  };
  const open = await change(all => all.filter(each => each.orderNo !== orderNo || isOpen(each)));
  return open.filter(each => each.orderNo === orderNo);
}

/** Returns an earlier payment for the same part that succeeded or is still pending. */
export async function findEarlierPayment({ orderNo, itemId, anclOrderId }: OpenPayment) {
  const { resultData: order = {} } = await getOrderDetail({ orderNo });
  const part = { itemId, anclOrderId };
  const paid = findPayment(order, part);
  const open = await settlePayments(orderNo, order);
  if (getPaymentState(paid?.payStatus) === SUCCESS) return { status: SUCCESS, payOrderNo: paid?.payOrderNo };
  // A request with only an order number may mean any of the order's payments.
  const last = open.findLast(each => isPaymentFor(each, part) || !(itemId || anclOrderId));
  return last && { status: PENDING, payOrderNo: last.payOrderNo };
}
