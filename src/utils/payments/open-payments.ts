import { appStorage } from '@/platform/storage';
import { getOrderDetail } from '@/services/flight/flight';
import type { FlightOrder } from '@/services/types/flight/orders';
import { PAYMENT_RESULT_STATUS } from '../constants/payment';
import { findAttempt, findPayment, isFor, type PaymentAttempt, stateOf } from './payment-rules';

const { SUCCESS, PENDING } = PAYMENT_RESULT_STATUS;

/** A payment that was handed to a payment app or a web cashier. */
export interface OpenPayment extends PaymentAttempt {
  orderNo: string;
}

const KEY = 'openPayments';

/**
 * The payments of which the back end hasn't said yet how they ended. They are the phone's, whoever is logged in: it may
 * end the app while another one pays, and a forgotten payment is paid twice.
 */
async function getAll(): Promise<OpenPayment[]> {
  try {
    const payments: unknown = JSON.parse((await appStorage.get(KEY)) ?? '[]');
    return Array.isArray(payments) ? payments : [];
  } catch {
    return [];
  }
}

let changes: Promise<unknown> = Promise.resolve();

/** One change after the other, so that none undoes another. */
function change(edit: (payments: OpenPayment[]) => OpenPayment[]) {
  const done = changes.then(async () => {
    const payments = await getAll();
    const next = edit(payments);
    // The payment goes on although a full phone can't keep it.
    if (next.length !== payments.length) await appStorage.set(KEY, JSON.stringify(next)).catch(() => {});
    return next;
  });
  changes = done;
  return done;
}

const isSame = (one: OpenPayment) => (other: OpenPayment) =>
  one.orderNo === other.orderNo && one.payOrderNo === other.payOrderNo;

export const rememberPayment = (payment: OpenPayment) => change(all => [...all, payment]);

/** Only for what can't have taken any money. What may have is settled by the order. */
export const forgetPayment = (payment: OpenPayment) =>
  change(all => all.filter(each => !isSame(payment)(each)));

export const isOpenPayment = async (payment: OpenPayment) => (await getAll()).some(isSame(payment));

/** Forgets the payments that the order knows the end of. Gives back those of it that are open. */
export async function settlePayments(orderNo: string, order: Pick<FlightOrder, 'orderPayInfos'>) {
  const isOpen = (payment: OpenPayment) => {
    const known = findAttempt(order, payment);
    return !known || stateOf(known.payStatus) === PENDING;
  };
  const open = await change(all => all.filter(each => each.orderNo !== orderNo || isOpen(each)));
  return open.filter(each => each.orderNo === orderNo);
}

/** A payment for the same that was started earlier, and has arrived (`SUCCESS`) or still may (`PENDING`). */
export async function findEarlierPayment({ orderNo, itemId, anclOrderId }: OpenPayment) {
  const { resultData: order = {} } = await getOrderDetail({ orderNo });
  const part = { itemId, anclOrderId };
  const paid = findPayment(order, part);
  const open = await settlePayments(orderNo, order);
  if (stateOf(paid?.payStatus) === SUCCESS) return { status: SUCCESS, payOrderNo: paid?.payOrderNo };
  // A question that names only the order may mean any of its payments.
  const last = open.findLast(each => isFor(each, part) || !(itemId || anclOrderId));
  return last && { status: PENDING, payOrderNo: last.payOrderNo };
}
