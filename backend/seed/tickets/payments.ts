/*
 * Takes a flight order's payment from the request to issued tickets or to cancellation.
 * startPayment picks the unpaid record, fixes its deductions and reserves the coupon and points in
 * the account. After that, spendDeductions uses up the reservation and settle writes the result
 * into the order, or closePayment returns the reservation and cancels the lines. settle doesn't
 * touch the account, so its caller has to spend the reservation separately. Orders, payments and
 * coupons are changed in place. Records hold prices in yuan, while the sums here are made in
 * cents.
 */
import { format } from 'date-fns/format';
import type { AmountSplit } from '@/services/types/flight/orders';
import type { FlightOrderCoupon, OrderPayment } from '@/services/types/flight/payments';
import { Refusal } from '../../refusal';
import { checkSecret } from '../../verification';
import { holdPoints, returnPoints, spendHeldPoints } from '../member/points';
import type { MemberAccount } from '../member/records';
import { toCents } from '../money';
import type { PaidAmounts } from '../paid-amounts';
import { couponsFor, discountOf, findDiscounted } from './coupons';
import { linesOf, type PaymentRecord, priceChanged, TIME_TO_PAY, type TicketOrder } from './records';

/** Points per yuan. */
const POINT_SCALE = 100;

/** Converts payment amounts to the app's format. `toPaidAmounts` does the opposite. */
export const toSplit = ({ cash, cards, points }: PaidAmounts): AmountSplit => ({
  cash: cash / 100,
  ...(cards && { card: cards / 100 }),
  point: points,
  pointScale: POINT_SCALE,
});
export const toPaidAmounts = ({ cash, card, point = 0 }: AmountSplit = {}): PaidAmounts => ({
  cash: toCents(cash),
  cards: toCents(card),
  points: point,
});

type PayingAccount = Pick<
  MemberAccount,
  'member' | 'pointPassword' | 'wrongPointPasswords' | 'pointRecords'
> & {
  flightCoupons: FlightOrderCoupon[];
};

/** Also true for failed payments. */
export const isUnpaid = ({ payStatus }: PaymentRecord) => payStatus === '0' || payStatus === '2';

/**
 * Ids are compared as text, so 7001 equals '7001'. Two absent ids also match, which lets a booked
 * part without anclOrderId be found by its itemId alone.
 */
export const isSamePart = (
  one: Pick<PaymentRecord, 'itemId' | 'anclOrderId'>,
  other: Pick<PaymentRecord, 'itemId' | 'anclOrderId'>,
) => String(one.itemId) === String(other.itemId) && String(one.anclOrderId) === String(other.anclOrderId);

/** Returns a key for the paid part of the order. */
const keyOf = ({ itemId, anclOrderId }: PaymentRecord) => `${itemId ?? ''}/${anclOrderId ?? ''}`;

/** Finds the unpaid part of an order. Without an id in the request, it is the latest one with this price. */
function findUnpaid({ orderPayInfos }: TicketOrder, request: OrderPayment): PaymentRecord {
  const isNamed = !!(request.itemId || request.anclOrderId);
  const open = orderPayInfos.filter(each => isUnpaid(each) && (!isNamed || isSamePart(each, request)));
  // charge appends payments, so the last match is the newest. Without a match, an open payment
  // means that the price differs, and no open payment means that there is nothing left to pay.
  const payment = open.findLast(({ payPrice }) => toCents(payPrice) === toCents(request.amount));
  if (payment) return payment;
  throw open.length
    ? priceChanged()
    : new Refusal('4201', '订单已支付或已关闭，请勿重复支付', 'This order has already been paid or closed');
}

/** Returns how many points can be used. */
export function pointsFor({ member }: PayingAccount, { payPrice }: PaymentRecord) {
  const availableAmt = member.pointAccount?.availableAmt ?? 0;
  // One point is worth one cent, so both can be compared directly: with 8000 points and a price of
  // 50 yuan, 5000 points are usable and take off 50 yuan.
  const usePointAmt = Math.min(availableAmt, toCents(payPrice));
  return { availableAmt, usePointAmt, pointDiscountAmt: usePointAmt / POINT_SCALE };
}

type Deductions = Pick<
  PaymentRecord,
  'couponIds' | 'couponAmt' | 'couponFor' | 'usePointAmt' | 'pointDiscountAmt'
>;

function chooseDeductions(
  account: PayingAccount,
  order: TicketOrder,
  payment: PaymentRecord,
  { couponIds = [], point = 0, pointPassword }: OrderPayment,
): Deductions {
  if (couponIds.length && point) {
    throw new Refusal('4202', '积分和优惠券不能叠加使用', 'Points and coupons can’t be combined');
  }
  if (point) {
    const { availableAmt } = pointsFor(account, payment);
    // The password comes before the balance, so the message about too few points is reached only
    // once checkSecret has accepted the password.
    if (!checkSecret(account.pointPassword, pointPassword, account.wrongPointPasswords)) {
      throw new Refusal('4203', '积分支付密码错误', 'Your points password is wrong. Please try again.');
    }
    if (!(point > 0 && point <= availableAmt)) {
      throw new Refusal('4204', '可用积分不足', 'You don’t have enough points');
    }
    // Points beyond the price are dropped instead of refused, so the amount due can't fall below
    // zero.
    const usePointAmt = Math.min(point, toCents(payment.payPrice));
    return { usePointAmt, pointDiscountAmt: usePointAmt / POINT_SCALE };
  }
  if (!couponIds.length) return {};
  const usable = couponsFor(account.flightCoupons, order, payment);
  const coupon = usable.find(({ id }) => String(id) === String(couponIds[0]));
  if (!coupon || couponIds.length > 1) {
    throw new Refusal(
      '4205',
      '优惠券不可用，请重新选择',
      'This coupon can’t be used here. Please choose another one.',
    );
  }
  // couponFor keeps the id of the discounted line, because settle must later lower the price of
  // exactly that line.
  return {
    couponIds: [coupon.id],
    couponAmt: discountOf(coupon, order, payment) / 100,
    couponFor: findDiscounted(order, payment, coupon.productType).id,
  };
}

/** Returns the remaining amount in cents, after coupons and points. */
export const dueOf = (payment: PaymentRecord, { couponAmt, pointDiscountAmt }: Deductions = payment) =>
  toCents(payment.payPrice) - toCents(couponAmt) - toCents(pointDiscountAmt);

/** Converts the deductions for the order's payment details. */
const detailsOf = ({ couponAmt, usePointAmt, pointDiscountAmt }: Deductions) => [
  ...(couponAmt ? [{ payType: 'coupon', payPrice: couponAmt }] : []),
  ...(pointDiscountAmt ? [{ payType: 'point', payPrice: usePointAmt, pointScale: POINT_SCALE }] : []),
];

/** Reserves the selected coupon and points. Later payments for the same part can't change them. */
export function startPayment(
  account: PayingAccount,
  order: TicketOrder,
  request: OrderPayment,
): PaymentRecord {
  const payment = findUnpaid(order, request);
  const deductions = payment.initiate ? payment : chooseDeductions(account, order, payment, request);
  // Checked before anything is reserved, so a wrong amount leaves the coupon and points free.
  if (dueOf(payment, deductions) !== toCents(request.cash)) throw priceChanged();
  if (!payment.initiate) {
    // The deductions must be stored first: the two calls below read the coupon ids and points from
    // the payment. initiate keeps a retry from reserving them twice.
    Object.assign(payment, deductions, { initiate: 1, payDetails: detailsOf(deductions) });
    markCoupons(account, payment, 'FREEZE');
    holdPoints(account, payment.usePointAmt ?? 0, '机票订单抵扣', keyOf(payment));
  }
  return payment;
}

export function markCoupons(
  { flightCoupons }: PayingAccount,
  { couponIds = [] }: Pick<AmountSplit, 'couponIds'>,
  couponOwnerStatus: FlightOrderCoupon['couponOwnerStatus'],
) {
  for (const coupon of flightCoupons) {
    if (couponIds.includes(coupon.id)) coupon.couponOwnerStatus = couponOwnerStatus;
  }
}

/** Spends the reserved coupon and points. */
export function spendDeductions(account: PayingAccount, payment: PaymentRecord) {
  markCoupons(account, payment, 'USE');
  spendHeldPoints(account, keyOf(payment));
}

/** Marks a payment as successful and issues the tickets, except for the waiting list. */
export function settle(order: TicketOrder, payment: PaymentRecord, payType?: string, now = Date.now()) {
  const { couponIds, couponAmt, couponFor, usePointAmt = 0 } = payment;
  const due = dueOf(payment);
  Object.assign(payment, {
    payStatus: '1',
    payTime: format(now, 'yyyy-MM-dd HH:mm:ss'),
    payDetails: [...(due && payType ? [{ payType, payPrice: due / 100 }] : []), ...detailsOf(payment)],
  });
  // Points are used up line by line, in the order of linesOf. With 500 points and lines of 300 and
  // 800 cents, the first line gets 300 points and no cash, the second 200 points and 6 yuan.
  let points = usePointAmt;
  const { tickets, extras, priced } = linesOf(order, payment);
  for (const { id, line, cents } of priced) {
    const isLowered = id === couponFor;
    const rest = cents - (isLowered ? toCents(couponAmt) : 0);
    const point = Math.min(points, rest);
    points -= point;
    const paid = toSplit({ cash: rest - point, cards: 0, points: point });
    // The coupon ids go on the discounted line alone, so returnedCoupons gives the coupon back
    // with that line and not with others.
    line.payInfo = isLowered ? { ...paid, couponIds } : paid;
  }
  // A payment without itemId covers extras that were bought later. They are issued even if the
  // order is on the waiting list, and the order's status stays as it is.
  const status = payment.itemId && order.itemInfo.orderType === 'ORDER_WAIT' ? 'PAID' : 'TICKETED';
  if (payment.itemId) order.itemInfo.status = status;
  const airline = order.itemInfo.orderType === 'DQ' ? 594 : 638;
  for (const extra of extras) {
    extra.status = status;
    if (status === 'TICKETED') extra.anclTicketNo = `${airline}-${8_200_000_000 + Number(extra.subOrderId)}`;
    if (extra.productType === 'BX') extra.insurancePolicyNo = `${extra.supplierProductNo}${extra.subOrderId}`;
  }
  for (const ticket of tickets) {
    ticket.status = status;
    if (status !== 'TICKETED') continue;
    // All flights of a passenger have the same ticket number.
    const place = order.passengers.findIndex(passenger => passenger.tickets.includes(ticket));
    // Leaves 40 numbers per block of ids, one for each passenger. For itemId '7003001', prefix 638
    // and the second passenger, 2700000000 + 70030 * 40 + 1 gives 638-2702801201.
    ticket.ticketNo = `${airline}-${2_700_000_000 + Number(order.itemId.slice(0, -2)) * 40 + place}`;
    ticket.ticketStatus = 'OPEN FOR USE';
  }
  // Keeps the numbers from the first issue when later extras are settled.
  if (status === 'TICKETED') order.extra ??= { pnrNo: pnrOf(order), ticketNo: tickets[0]?.ticketNo };
}

/**
 * Derived from the id alone, so an order gets the same code each time: '7003001' becomes 'H5IXO7'.
 */
export const pnrOf = ({ itemId }: TicketOrder) =>
  (Number(itemId) * 7919).toString(36).slice(-6).toUpperCase().padStart(6, 'N');

/** Returns the coupon and points of a payment. */
export function returnDeductions(account: PayingAccount, payment: PaymentRecord) {
  markCoupons(account, payment, 'NOTUSE');
  returnPoints(account, payment.usePointAmt ?? 0, '机票订单退回', keyOf(payment));
}

export function closePayment(account: PayingAccount, order: TicketOrder, payment: PaymentRecord) {
  // Earlier attempts for this part are closed too, so that none of them still counts as unpaid.
  for (const each of [payment, ...order.own.earlierPayments]) {
    if (isSamePart(each, payment)) each.payStatus = '3';
  }
  returnDeductions(account, payment);
  const { tickets, extras } = linesOf(order, payment);
  for (const line of [...tickets, ...extras]) line.status = 'CANCELLED';
  if (payment.itemId) order.itemInfo.status = 'CANCELLED';
}

/** The deadline is precise to the second, as the app shows it. */
export function isLate({ own }: TicketOrder, { anclOrderId = '' }: PaymentRecord) {
  const orderedAt = own.extrasAt[anclOrderId] ?? own.bookedAt;
  // An order made at 10:00:05.750 is late from 10:30:05.000 on.
  return Date.now() >= orderedAt - (orderedAt % 1000) + TIME_TO_PAY;
}
