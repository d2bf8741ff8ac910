import type { FlightOrder, TktOrderPayInfo } from '@/services/types/flight/orders';
import type { Id } from '@/services/types/query';
import { PAYMENT_RESULT_STATUS, PAYMENT_STATUS } from '../constants/payment';

// All screens use these rules to decide what is paid, pending or due.

const { SUCCESS, PENDING, FAILED } = PAYMENT_RESULT_STATUS;
export type PaymentState = typeof SUCCESS | typeof PENDING | typeof FAILED;

/** Status codes of the ticketing system and the mall. Any other code means that the payment failed. */
const STATES: Record<string, PaymentState | undefined> = {
  '1': SUCCESS,
  [PAYMENT_STATUS.SUCCESS]: SUCCESS,
  '0': PENDING,
  [PAYMENT_STATUS.PENDING]: PENDING,
};

export const getPaymentState = (status = ''): PaymentState => STATES[status] ?? FAILED;

/** A part of a ticket order that is paid separately: tickets with their extras, or extras bought later. */
export interface PaidPart {
  itemId?: Id;
  anclOrderId?: Id;
}

export interface PaymentAttempt extends PaidPart {
  payOrderNo?: string;
}

type Payments = Pick<FlightOrder, 'orderPayInfos'>;

const isSame = (one?: Id, other?: Id) => String(one ?? '') === String(other ?? '');

export const isPaymentFor = (payment: PaidPart, { itemId, anclOrderId }: PaidPart) =>
  anclOrderId ? isSame(payment.anclOrderId, anclOrderId) : !!itemId && isSame(payment.itemId, itemId);

/** Whether a payment names the part that it is for. */
export const hasPart = ({ itemId, anclOrderId }: PaidPart) => !!(itemId || anclOrderId);

const isPaid = ({ payStatus }: TktOrderPayInfo) => getPaymentState(payStatus) === SUCCESS;

/** Whether money is due: the part was never paid ("0") or the payment failed ("2"). A closed payment can't be paid. */
export const isDue = (payment?: TktOrderPayInfo) => ['0', '2'].includes(payment?.payStatus ?? '');

const pick = (attempts: TktOrderPayInfo[]) =>
  attempts.find(isPaid) ?? attempts.findLast(isDue) ?? attempts.at(-1);

/** Returns the relevant payment for a part, which may have several attempts: the successful one, else the latest. */
export const findPayment = ({ orderPayInfos = [] }: Payments, part: PaidPart): TktOrderPayInfo | undefined =>
  pick(orderPayInfos.filter(payment => isPaymentFor(payment, part)));

type PaidOrder = Payments & Pick<FlightOrder, 'passengers'>;

function findUnnamed({ orderPayInfos = [], passengers = [] }: PaidOrder): TktOrderPayInfo | undefined {
  const isBooked = passengers.some(({ tickets = [] }) => tickets.some(({ status }) => status === 'BOOKED'));
  const payments = orderPayInfos.length || !isBooked ? orderPayInfos : [{ payStatus: '0' }];
  return pick(payments.filter(each => !hasPart(each)));
}

/**
 * Returns the payment for a part that belongs to this order. A payment without a part is used for any part, and booked
 * tickets without a payment count as due.
 */
export const findOwnPayment = (order: PaidOrder, part: PaidPart) =>
  findPayment(order, part) ?? findUnnamed(order);

/** Same, but returns the first due payment if the order doesn't contain the part. */
export function findPaymentOrDue(order: PaidOrder, part: PaidPart) {
  const named = (order.orderPayInfos ?? []).filter(hasPart);
  const payment = findPayment(order, part) ?? named.map(each => findPayment(order, each)).find(isDue);
  if (payment) return payment;
  const unnamed = findUnnamed(order);
  return isDue(unnamed) ? { ...unnamed, ...part } : undefined;
}

/**
 * Returns the result of one attempt. An attempt without a number is found by its part. If another attempt for the same
 * part succeeded, that one is returned.
 */
export function findAttempt({ orderPayInfos = [] }: Payments, attempt: PaymentAttempt) {
  const { payOrderNo } = attempt;
  const own = orderPayInfos.find(
    payment => isSame(payment.payOrderNo, payOrderNo) && (!!payOrderNo || isPaymentFor(payment, attempt)),
  );
  if (own && isPaid(own)) return own;
  return orderPayInfos.find(payment => isPaid(payment) && isPaymentFor(payment, own ?? attempt)) ?? own;
}
