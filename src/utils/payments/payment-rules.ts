import type { FlightOrder, TktOrderPayInfo } from '@/services/types/flight/orders';
import type { Id } from '@/services/types/query';
import { PAYMENT_RESULT_STATUS, PAYMENT_STATUS } from '../constants/payment';

// What is paid, what still may be, and what can be paid. All screens decide it here.

const { SUCCESS, PENDING, FAILED } = PAYMENT_RESULT_STATUS;
export type PaymentState = typeof SUCCESS | typeof PENDING | typeof FAILED;

/** What the ticketing system and the mall call money that has arrived, and money that still may. */
const STATES: Record<string, PaymentState | undefined> = {
  '1': SUCCESS,
  [PAYMENT_STATUS.SUCCESS]: SUCCESS,
  '0': PENDING,
  [PAYMENT_STATUS.PENDING]: PENDING,
};

/** With any other word, or without a record, a payment has failed. */
export const stateOf = (status = ''): PaymentState => STATES[status] ?? FAILED;

/** What is paid by itself of a ticket order: tickets with their extras, or extras that were bought later. */
export interface PaidPart {
  itemId?: Id;
  anclOrderId?: Id;
}

/** One try to pay for a part. */
export interface PaymentAttempt extends PaidPart {
  payOrderNo?: string;
}

type Payments = Pick<FlightOrder, 'orderPayInfos'>;

const isSame = (one?: Id, other?: Id) => String(one ?? '') === String(other ?? '');

/** Whether a payment is for the part. */
export const isFor = (payment: PaidPart, { itemId, anclOrderId }: PaidPart) =>
  anclOrderId ? isSame(payment.anclOrderId, anclOrderId) : !!itemId && isSame(payment.itemId, itemId);

/** Whether a payment says what it is for. */
export const isNamed = ({ itemId, anclOrderId }: PaidPart) => !!(itemId || anclOrderId);

const isPaid = ({ payStatus }: TktOrderPayInfo) => stateOf(payStatus) === SUCCESS;

/** Whether money is due: for what was never paid ("0"), and after a payment that failed ("2"). What was closed takes none. */
export const isDue = (payment?: TktOrderPayInfo) => ['0', '2'].includes(payment?.payStatus ?? '');

const pick = (attempts: TktOrderPayInfo[]) =>
  attempts.find(isPaid) ?? attempts.findLast(isDue) ?? attempts.at(-1);

/** What counts for a part of an order, which may list several attempts: the one that was paid, else the latest. */
export const findPayment = ({ orderPayInfos = [] }: Payments, part: PaidPart): TktOrderPayInfo | undefined =>
  pick(orderPayInfos.filter(payment => isFor(payment, part)));

type PaidOrder = Payments & Pick<FlightOrder, 'passengers'>;

function findUnnamed({ orderPayInfos = [], passengers = [] }: PaidOrder): TktOrderPayInfo | undefined {
  const isBooked = passengers.some(({ tickets = [] }) => tickets.some(({ status }) => status === 'BOOKED'));
  const payments = orderPayInfos.length || !isBooked ? orderPayInfos : [{ payStatus: '0' }];
  return pick(payments.filter(each => !isNamed(each)));
}

/**
 * The payment for a part of which the order is known to be. One that names no part is for the one that was asked for,
 * and so is that of booked tickets before the order lists any.
 */
export const findOwnPayment = (order: PaidOrder, part: PaidPart) =>
  findPayment(order, part) ?? findUnnamed(order);

/** The same, or the first payment that is due where the order doesn't know the part. */
export function findPaymentOrDue(order: PaidOrder, part: PaidPart) {
  const named = (order.orderPayInfos ?? []).filter(isNamed);
  const known = findPayment(order, part) ?? named.map(each => findPayment(order, each)).find(isDue);
  if (known) return known;
  const payment = findUnnamed(order);
  return isDue(payment) ? { ...payment, ...part } : undefined;
}

/**
 * What became of one attempt. One without a number is known by what it is for: an order may hold others without
 * one. What another attempt has paid is paid.
 */
export function findAttempt({ orderPayInfos = [] }: Payments, attempt: PaymentAttempt) {
  const { payOrderNo } = attempt;
  const own = orderPayInfos.find(
    payment => isSame(payment.payOrderNo, payOrderNo) && (!!payOrderNo || isFor(payment, attempt)),
  );
  if (own && isPaid(own)) return own;
  return orderPayInfos.find(payment => isPaid(payment) && isFor(payment, own ?? attempt)) ?? own;
}
