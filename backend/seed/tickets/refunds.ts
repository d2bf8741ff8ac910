/*
 * Calculates what comes back for returned tickets, extras and the exchanged product, and what is
 * kept as a fee. prepareRefund and returnAll build a Refund without changing the order; toAmounts
 * turns it into the amounts for the app, and bookRefund writes it into the order. A Refund refers
 * to the order's own lines, so bookRefund changes those directly. Amounts are in cents and points
 * inside a Refund and become yuan on conversion. bookRefund doesn't update the order's overall
 * status, so the caller has to run updateOrderStatus afterwards.
 */
import type { OrderAnclProduct } from '@/services/types/flight/orders';
import type { FlightOrderCoupon } from '@/services/types/flight/payments';
import type {
  BoxRefundInfo,
  DeductionLine,
  PricedLine,
  RefundAmountReply,
  RefundQuery,
} from '@/services/types/flight/refunds';
import { bilingual } from '../../bilingual';
import { Refusal } from '../../refusal';
import { feeSpan } from '../flights/brands';
import { toCents } from '../money';
import { addUp, moneyOf, NOTHING, type PaidAmounts, partOf, splitFee, subtract } from '../paid-amounts';
import { applyDiscount } from './coupons';
import { toPaidAmounts, toSplit } from './payments';
import {
  type BookedTicket,
  hoursUntil,
  isCancelled,
  isOfOrder,
  journeyOf,
  linesOf,
  type PaymentRecord,
  type TicketOrder,
  ticketsOf,
} from './records';

const FEES = { refund: 0, change: 1 };

/** Returns the current refund or change fee in cents, at most the fare. Cancelled flights have none. */
export function feeOf(order: TicketOrder, ticket: BookedTicket, kind: keyof typeof FEES, now = Date.now()) {
  const journey = journeyOf(order, ticket);
  if (journey && isCancelled(journey)) return 0;
  // The fee depends on the time left, so two calls for the same ticket can differ. Pass the same
  // now where the results must agree.
  const span = journey && feeSpan(hoursUntil(journey, now));
  const rule = ticket.refundOrChangeTicketRule?.find(
    ({ type, timeType }) => Number(type) === FEES[kind] && timeType === span,
  );
  // The limit is the bare fare, without yq and tax: a fee of 600 yuan on a fare of 400 becomes
  // 40000 cents.
  return Math.min(toCents(rule?.cashFee), toCents(ticket.salePrice?.price));
}

/** Price, fee and refund of something that is returned. */
interface Return {
  paid: PaidAmounts;
  kept: PaidAmounts;
  back: PaidAmounts;
}
type Returned<Line> = Return & { line: Line };

/**
 * splitFee decides how much of the fee is taken from cash, cards and points; the rest comes back.
 * Without a fee, the whole amount does.
 */
function toReturn(paid: PaidAmounts, fee = 0): Return {
  const kept = splitFee(paid, fee);
  return { paid, kept, back: subtract(paid, kept) };
}

/** Returns the refundable amount of a ticket, without fees of earlier changes. */
export function returnableOf({ payInfo, salePrice }: BookedTicket): PaidAmounts {
  const paid = toPaidAmounts(payInfo);
  // The change fee was paid with the ticket but doesn't come back. If 300 yuan in cash were paid
  // after a change, 100 of them as the fee, 20000 cents are refundable.
  return subtract(paid, splitFee(paid, toCents(salePrice?.changeFee)));
}

export interface Refund {
  tickets: Returned<BookedTicket>[];
  extras: Returned<OrderAnclProduct>[];
  /** Share of the exchanged product. */
  product: Return;
}

/** Returns the tickets' share of the product. All tickets have equal shares, also after a change. */
function partFor(tickets: BookedTicket[], order: TicketOrder, product: PaidAmounts): PaidAmounts {
  const { replaces } = order.own;
  if (replaces) {
    // After a change, the share is found through the replaced tickets of the same passengers. The
    // call repeats until it reaches an order that replaced nothing, whose number of tickets sets
    // the shares.
    const isFor = (old: BookedTicket) => tickets.some(({ passengerId }) => passengerId === old.passengerId);
    return partFor(replaces.tickets.filter(isFor), replaces.order, product);
  }
  const all = ticketsOf(order);
  const upTo = (place: number) => partOf(product, place, all.length);
  // The differences between running totals add up to the whole product, so no cent is lost to
  // rounding: 100 cents for three tickets give shares of 33 or 34 that sum to 100. The tickets
  // must be objects of this order, as indexOf compares by identity.
  return addUp(tickets.map(ticket => all.indexOf(ticket)).map(at => subtract(upTo(at + 1), upTo(at))));
}

export const isRefundInsurance = ({ insuranceType }: OrderAnclProduct) => insuranceType === 'REFUND';

/** Whether an extra is refunded with its ticket. Refund insurance isn't refunded if it covered a fee. */
const isReturned = (extra: OrderAnclProduct, hasFee = true) =>
  extra.status === 'TICKETED' && !(hasFee && isRefundInsurance(extra));

/** Hours before departure until which an extra can be refunded without its ticket. */
const RETURNED_UNTIL: Record<string, number> = {
  CS: 13,
  XL: 4,
  // Standby upgrades are decided at this time.
  JHSC: 4,
  DJKSC: Number.POSITIVE_INFINITY,
};

/** Whether an extra can be refunded without its ticket. */
export function isReturnedAlone(order: TicketOrder, extra: OrderAnclProduct) {
  const ticket = ticketsOf(order).find(({ orderAnclProducts }) => orderAnclProducts.includes(extra));
  const journey = ticket && journeyOf(order, ticket);
  // Types without an entry have no time limit. CS with 10 hours left fails because 10 is below 13,
  // and an infinite limit rules out a refund alone whenever the flight is known.
  const until = RETURNED_UNTIL[extra.productType ?? ''] ?? Number.NEGATIVE_INFINITY;
  return (
    extra.status === 'TICKETED' && !isRefundInsurance(extra) && (!journey || hoursUntil(journey) >= until)
  );
}

/**
 * Calculates a refund. Ignores tickets that can't be refunded. The exchanged product is only refunded if the airline
 * caused the refund.
 */
export function prepareRefund(order: TicketOrder, query: RefundQuery, product = NOTHING): Refund {
  const { ticketRefundInfos = [], refundAnclProducts = [], passive } = query;
  const named = ticketRefundInfos.map(({ ticketId }) => String(ticketId));
  // Ids are compared as text. Tickets that are used, checked in or already refunded drop out here
  // without an error.
  const tickets = ticketsOf(order).filter(
    ({ ticketId, ticketStatus }) => named.includes(String(ticketId)) && ticketStatus === 'OPEN FOR USE',
  );
  if (tickets.some(({ status }) => status === 'CHANGING')) {
    throw new Refusal(
      '4401',
      '该客票正在改期，请先支付或取消改期订单',
      'This ticket is being changed. Please pay for the change or cancel it first.',
    );
  }
  // Looks up extras that belong to the order as a whole. One that is absent or can't be refunded
  // becomes undefined here and makes the check below refuse the entire request.
  const forOrder = refundAnclProducts.map(({ subOrderId }) =>
    order.orderAnclProducts.find(
      extra => String(extra.subOrderId) === String(subOrderId) && isReturned(extra),
    ),
  );
  // At least one ticket is needed, so extras can't be refunded alone through this function.
  if (!tickets.length || forOrder.includes(undefined)) {
    throw new Refusal(
      '4402',
      '所选客票或服务已不可退，请刷新后重试',
      'Some of this can no longer be refunded. Please refresh the order.',
    );
  }
  // No fee applies if the airline caused the refund, which also lets refund insurance come back
  // with the ticket.
  const feeFor = (ticket: BookedTicket) => (passive ? 0 : feeOf(order, ticket, 'refund'));
  // Extras of the tickets come along without being named in the request. The Set keeps an order
  // extra that was named twice from being refunded twice. The infinite fee keeps the whole product
  // share when the passenger returns the ticket by choice.
  return {
    tickets: tickets.map(line => ({ line, ...toReturn(returnableOf(line), feeFor(line)) })),
    extras: [
      ...tickets.flatMap(ticket =>
        ticket.orderAnclProducts.filter(
          extra => isReturned(extra, feeFor(ticket) > 0) && isOfOrder(order, extra),
        ),
      ),
      ...[...new Set(forOrder)].flatMap(extra => extra ?? []),
    ].map(line => ({ line, ...toReturn(toPaidAmounts(line.payInfo)) })),
    product: toReturn(partFor(tickets, order, product), passive ? 0 : Number.POSITIVE_INFINITY),
  };
}

/** Returns the full refund of a payment whose tickets couldn't be issued. */
export function returnAll(order: TicketOrder, payment: PaymentRecord): Refund {
  const { tickets, extras } = linesOf(order, payment);
  // toReturn without a fee gives back the full payment, including a change fee, unlike
  // returnableOf.
  const whole = <Line extends BookedTicket | OrderAnclProduct>(line: Line) => ({
    line,
    ...toReturn(toPaidAmounts(line.payInfo)),
  });
  return { tickets: tickets.map(whole), extras: extras.map(whole), product: toReturn(NOTHING) };
}

const total = (returns: Return[], part: keyof Return, of: keyof PaidAmounts) =>
  addUp(returns.map(each => each[part]))[of];

/** Merges equal lines. */
function countEqual<Line extends PricedLine>(lines: Line[]): Line[] {
  const counted = new Map<string, Line>();
  for (const line of lines.filter(({ price }) => price)) {
    // Equal means the same text in JSON, so the lines must have their properties in the same
    // order. Two tickets of 480 yuan become one line with quantity 2.
    const key = JSON.stringify(line);
    const merged = counted.get(key) ?? { ...line, quantity: 0 };
    merged.quantity++;
    counted.set(key, merged);
  }
  return [...counted.values()];
}

const PASSENGERS: Record<string, [name: string, english: string]> = {
  ADT: ['成人', 'adult'],
  CHD: ['儿童', 'child'],
  INF: ['婴儿', 'infant'],
  GMJC: ['军警残', 'disabled soldier or police'],
  CBBG: ['占座行李', 'seat for baggage'],
};

function toDeduction({ line }: Returned<BookedTicket>, price: number): Required<DeductionLine> {
  const [name, english] = PASSENGERS[line.salePrice?.psgType ?? 'ADT'] ?? [];
  return bilingual<Required<DeductionLine>>(
    { title: `${name}退票手续费`, price, quantity: 1 },
    { title: `Refund fee, ${english}` },
  );
}

const EXTRAS: Record<string, [name: string, english: string]> = {
  XL: ['托运行李', 'Checked baggage'],
  CS: ['餐食', 'Meals'],
  BX: ['保险', 'Insurance'],
  XXS: ['贵宾室', 'Lounge'],
  XLJS: ['行李寄送', 'Baggage delivery'],
  XCDJS: ['行程单邮寄', 'Receipt by post'],
  JHSC: ['机会升舱', 'Standby upgrade'],
  DJKSC: ['登机口升舱', 'Gate upgrade'],
  MP: ['产品', 'Product'],
};

function toGroups(extras: Returned<OrderAnclProduct>[]): RefundAmountReply['orderAnclProducts'] {
  return [...new Set(extras.map(({ line }) => line.productType ?? ''))].map(type => {
    const group = extras.filter(({ line }) => line.productType === type);
    const [productType, english] = EXTRAS[type] ?? [type, type];
    return bilingual(
      {
        productType,
        money: total(group, 'paid', 'cash') / 100,
        details: group.map(({ line }) =>
          bilingual(
            {
              productCode: line.productCode,
              productName: line.productName,
              quantity: line.count,
              price: (toCents(line.salePrice) * (line.count ?? 1)) / 100,
            },
            { productName: (line as { english?: OrderAnclProduct }).english?.productName },
          ),
        ),
      },
      { productType: english },
    );
  });
}

/** Returns the coupons for refund fees by ticket, best first. */
const feeCouponsFor = (tickets: Returned<BookedTicket>[], coupons: FlightOrderCoupon[]) =>
  tickets
    .filter(({ kept }) => kept.cash)
    .map(({ line, kept }) => ({
      ticketId: line.ticketId ?? '',
      flightCouponInfos: coupons
        .filter(
          ({ productType, couponOwnerStatus }) =>
            productType === 'RETURN_TICKET' && couponOwnerStatus === 'NOTUSE',
        )
        .map(coupon => ({ ...coupon, couponCash: applyDiscount(coupon, kept.cash) / 100, couponPoint: 0 }))
        .sort((one, other) => other.couponCash - one.couponCash),
    }))
    .filter(({ flightCouponInfos }) => flightCouponInfos.length);

/** Returns the ids of coupons that can be used again. */
export const returnedCoupons = ({ tickets, extras }: Refund) =>
  [...tickets, ...extras].flatMap(({ line }) => line.payInfo?.couponIds ?? []);

/** Converts the refund of the product. Its points are included in those of the tickets. */
const toBox = ({ paid, kept, back }: Return, feeRuleDesc: string) =>
  JSON.stringify({
    actualPaidAmt: moneyOf(paid) / 100,
    cardPaidAmt: paid.cards / 100,
    feeAmt: moneyOf(kept) / 100,
    confirmRefundAmt: back.cash / 100,
    cardRefundAmt: back.cards / 100,
    feeRuleDesc,
  } satisfies BoxRefundInfo);

/** Converts a refund for the confirmation page. */
export function toAmounts(refund: Refund, coupons: FlightOrderCoupon[]): RefundAmountReply {
  const { tickets, extras, product } = refund;
  const all = [...tickets, ...extras];
  // The product joins the lists and totals of points. Its money is reported in boxRefundInfo,
  // except that refundMoney includes its cash: 400 yuan for tickets and 100 for the product give a
  // refundCash of 400 and a refundMoney of 500.
  const withProduct = [...all, product];
  const refundCash = total(all, 'back', 'cash');
  const productFee = bilingual<Required<DeductionLine>>(
    { title: '产品退款手续费', price: product.kept.points, quantity: 1 },
    { title: 'Refund fee for the product' },
  );
  const amounts: RefundAmountReply = {
    refundMoney: (refundCash + product.back.cash) / 100,
    refundCash: refundCash / 100,
    refundPoint: total(withProduct, 'back', 'points'),
    coupons: returnedCoupons(refund).map(id => ({ id })),
    cashPayInfo: countEqual(tickets.map(({ paid }) => ({ price: paid.cash / 100, quantity: 1 }))),
    pointPayInfo: countEqual(withProduct.map(({ paid }) => ({ price: paid.points, quantity: 1 }))),
    orderAnclProducts: toGroups(extras),
    deductionMoney: total(all, 'kept', 'cash') / 100,
    deductionDetails: countEqual(tickets.map(each => toDeduction(each, each.kept.cash / 100))),
    deductionPoint: total(withProduct, 'kept', 'points'),
    deductionPoints: countEqual([...tickets.map(each => toDeduction(each, each.kept.points)), productFee]),
    refundCouponInfos: feeCouponsFor(tickets, coupons),
  };
  // A product paid purely with points gets no boxRefundInfo; its points are already in the totals
  // above.
  if (!moneyOf(product.paid)) return amounts;
  return bilingual(
    { ...amounts, boxRefundInfo: toBox(product, '<p>产品兑换机票后，自愿退票不退还产品金额。</p>') },
    {
      boxRefundInfo: toBox(
        product,
        '<p>If you return the ticket, the price of the product doesn’t come back.</p>',
      ),
    },
  );
}

/**
 * Represents the product's share as an extra, so it can be listed with its refund. The price
 * contains money only; points are in payInfo.
 */
const toProduct = ({ paid, back }: Return, refundId: string) =>
  bilingual<OrderAnclProduct>(
    {
      productType: 'MP',
      productName: '产品',
      salePrice: moneyOf(paid) / 100,
      count: 1,
      refundId,
      payInfo: toSplit(paid),
      refundInfo: toSplit(back),
    },
    { productName: 'Product' },
  );

/** Saves the refund in the order and invalidates its tickets. */
export function bookRefund(order: TicketOrder, { tickets, extras, product }: Refund, refundId: string) {
  // A product paid only with points counts too. Later refunds of the same order add their share to
  // the list instead of replacing it.
  if (moneyOf(product.paid) || product.paid.points) {
    const { returnedProducts = [] } = order.own;
    order.own.returnedProducts = [...returnedProducts, toProduct(product, refundId)];
  }
  // REFUNDED takes effect at once, although the refund is still in progress. prepareRefund accepts
  // only OPEN FOR USE, so the ticket can't be refunded twice.
  for (const { line, back } of tickets) {
    Object.assign(line, {
      status: 'REFUNDING',
      ticketStatus: 'REFUNDED',
      refundId,
      refundInfo: toSplit(back),
    });
  }
  // isReturned requires TICKETED, so this status keeps an extra out of later refunds.
  for (const { line, back } of extras) {
    Object.assign(line, { status: 'REFUND', refundId, refundInfo: toSplit(back) });
  }
}
