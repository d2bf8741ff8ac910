import { format } from 'date-fns/format';
import type { ReverseStatus } from '@/services/types/trade/after-sales';
import { DAY, MINUTE } from '@/utils/constants/durations';
import { sum } from '../money';
import { addUp, partOf, subtract } from '../paid-amounts';
import type { MallOrder, OrderedLine, ReverseCase } from './records';

/** Duration of each step of the seller. */
export const PACE = 2 * MINUTE;
/** Time for the buyer to return the goods. */
const TIME_TO_SEND = 7 * DAY;

/** Returns the number of a case that users see. */
export const codeFor = (id: number, appliedAt: number) => `SH${format(appliedAt, 'yyMMdd')}${id}`;

export const includesReturn = ({ type }: Pick<ReverseCase, 'type'>) =>
  type === 'SALE_RETURN' || type === 'SALE_EXCHANGE';

export const reviewedAt = ({ appliedAt, pace }: ReverseCase) => appliedAt + pace;

/** Time when the seller has inspected the returned goods. */
export const inspectedAt = ({ parcel, pace }: ReverseCase) =>
  parcel ? parcel.leavesAt + 2 * pace : Number.POSITIVE_INFINITY;

export const refundedAt = (each: ReverseCase) =>
  (includesReturn(each) ? inspectedAt(each) : reviewedAt(each)) + each.pace;

/** Returns how a case ended without a result, if so. */
export function endOf(each: ReverseCase, now = Date.now()) {
  const { withdrawnAt, refusal, parcel } = each;
  const ends: { status: ReverseStatus; at?: number }[] = [
    { status: 'REVERSE_CANCELED', at: withdrawnAt },
    { status: 'REVERSE_REFUSE', at: refusal?.at === 'AUDIT' ? reviewedAt(each) : undefined },
    {
      status: 'REVERSE_CLOSE',
      at: includesReturn(each) && !parcel ? reviewedAt(each) + TIME_TO_SEND : undefined,
    },
    { status: 'REVERSE_REFUSE', at: refusal?.at === 'QC' ? inspectedAt(each) : undefined },
  ];
  return ends.flatMap(({ status, at }) => (at !== undefined && at <= now ? { status, at } : []))[0];
}

const liveCases = ({ cases }: MallOrder) => cases.filter(each => !endOf(each));

const takenOf = (cases: ReverseCase[], line: OrderedLine) =>
  cases.flatMap(({ lines }) => lines).filter(each => each.line === line);

const toWeight = (quantity: number) => Math.round(quantity * 1000) / 1000;
const piecesOf = ({ deliveredQty, quantity }: OrderedLine) => deliveredQty ?? quantity;

/** Returns the price of goods that weren't delivered, because they were out of stock or weigh less. */
export const priceOfMissing = (line: OrderedLine) =>
  partOf(line.paid, line.isMissing ? line.quantity : line.quantity - piecesOf(line), line.quantity);

/** Returns the remaining quantity and price of a line after all cases. */
export function remainderOfLine(order: MallOrder, line: OrderedLine) {
  const taken = takenOf(liveCases(order), line);
  return {
    quantity: toWeight(piecesOf(line) - sum(taken.map(({ quantity }) => quantity))),
    paid: subtract(line.paid, addUp([priceOfMissing(line), ...taken.map(({ paid }) => paid)])),
  };
}

/** Returns how much of a line can be returned. Used codes can't. */
export function returnableQuantity(order: MallOrder, line: OrderedLine, now = Date.now()) {
  if (line.isMissing) return 0;
  const { quantity } = remainderOfLine(order, line);
  const { codes } = line;
  if (!codes) return quantity;
  return codes.filter(({ isUsed, expirationTime = now + 1 }) => !isUsed && now < expirationTime).length;
}

/** Returns the quantity that is sent. */
export const sentQuantity = (order: MallOrder, line: OrderedLine) =>
  piecesOf(line) -
  sum(
    takenOf(
      liveCases(order).filter(({ type }) => type === 'SALE_CANCEL_BEFORE_SHIP'),
      line,
    ).map(({ quantity }) => quantity),
  );

/** Returns the quantity that the buyer keeps, without open returns. */
export const keptQuantity = (order: MallOrder, line: OrderedLine) => {
  const returned = liveCases(order).filter(({ type }) => type !== 'SALE_EXCHANGE');
  const isGone = order.cancelledAt || line.isMissing;
  return isGone ? 0 : piecesOf(line) - sum(takenOf(returned, line).map(({ quantity }) => quantity));
};

/** Whether the whole order was cancelled before it was sent or used. "open" if a case is still pending. */
export function cancelStateOf(order: MallOrder, now = Date.now()): 'open' | 'done' | undefined {
  const cases = liveCases(order).filter(
    ({ type }) => type === 'SALE_CANCEL_BEFORE_SHIP' || !order.parcels.length,
  );
  const isAll = order.lines.every(line => {
    const taken = sum(takenOf(cases, line).map(({ quantity }) => quantity));
    return line.isMissing || taken >= piecesOf(line);
  });
  if (!cases.length || !isAll) return undefined;
  return cases.every(each => refundedAt(each) <= now) ? 'done' : 'open';
}

/** Returns the quantity that wasn't refunded, after also refunding `also`. */
export function unrefundedQuantity(order: MallOrder, line: OrderedLine, also?: Pick<ReverseCase, 'lines'>) {
  if (order.cancelledAt || line.isMissing) return 0;
  const done = order.cases.filter(each => each.isSettled && each.type !== 'SALE_EXCHANGE' && !endOf(each));
  const taken = [...takenOf(done, line), ...(also?.lines.filter(each => each.line === line) ?? [])];
  return toWeight(piecesOf(line) - sum(taken.map(({ quantity }) => quantity)));
}
