import type { AmountSplit, OrderAnclProduct } from '@/services/types/flight/orders';
import type { FlightOrderCoupon } from '@/services/types/flight/payments';
import type {
  BoxRefundInfo,
  DeductionLine,
  PricedLine,
  RefundAmountReply,
  RefundQuery,
} from '@/services/types/flight/refunds';
import { Refusal } from '../../refusal';
import { bilingual } from '../flights/bilingual';
import { feeSpan } from '../flights/brands';
import { toCents } from '../money';
import { lowerBy } from './coupons';
import { POINT_SCALE } from './payments';
import {
  type BookedTicket,
  hoursUntil,
  isOfOrder,
  journeyOf,
  linesOf,
  type TicketOrder,
  ticketsOf,
} from './records';

const FEES = { refund: 0, change: 1 };

/** What the fare's rules charge now, in cents. It is never more than the fare. */
export function feeOf(order: TicketOrder, ticket: BookedTicket, kind: keyof typeof FEES, now = Date.now()) {
  const journey = journeyOf(order, ticket);
  const span = journey && feeSpan(hoursUntil(journey, now));
  const rule = ticket.refundOrChangeTicketRule?.find(
    ({ type, timeType }) => Number(type) === FEES[kind] && timeType === span,
  );
  return Math.min(toCents(rule?.cashFee), toCents(ticket.salePrice?.price));
}

/** A ticket or an extra that is given back: what was paid, what is kept of it and what returns. */
interface Return<Line> {
  line: Line;
  paid: Split;
  kept: Split;
  back: Split;
}

/** Cents and points, of which one is worth a cent. */
interface Split {
  cash: number;
  point: number;
}

/** The fee is taken from the money first. What an earlier change cost never returns. */
function giveBack<Line extends { payInfo?: AmountSplit }>(line: Line, fee = 0, changeFee = 0): Return<Line> {
  const { cash = 0, point = 0 } = line.payInfo ?? {};
  const paid = { cash: Math.max(0, toCents(cash) - toCents(changeFee)), point };
  const keptCash = Math.min(fee, paid.cash);
  const kept = { cash: keptCash, point: Math.min(fee - keptCash, paid.point) };
  return { line, paid, kept, back: { cash: paid.cash - kept.cash, point: paid.point - kept.point } };
}

export interface Refund {
  tickets: Return<BookedTicket>[];
  extras: Return<OrderAnclProduct>[];
  box?: Required<Omit<BoxRefundInfo, 'dividePaidAmt'>>;
}

/** The cover for refunds has done its work. All else goes back with the ticket, whether it is named or not. */
const isReturned = ({ status, insuranceType }: OrderAnclProduct) =>
  status === 'TICKETED' && insuranceType !== 'REFUND';

/** Works out a refund. Of the tickets that are named, those count that can still be flown. */
export function prepareRefund(order: TicketOrder, query: RefundQuery, now = Date.now()): Refund {
  const { ticketRefundInfos = [], refundAnclProducts = [], passive } = query;
  const named = ticketRefundInfos.map(({ ticketId }) => String(ticketId));
  const tickets = ticketsOf(order).filter(
    ({ ticketId, ticketStatus }) => named.includes(String(ticketId)) && ticketStatus === 'OPEN FOR USE',
  );
  if (tickets.some(({ status }) => status === 'CHANGING')) {
    throw new Refusal(
      '4401',
      '该客票正在改期，请先支付或取消改期订单',
      'This ticket is being changed. Please pay or cancel the change first',
    );
  }
  const forOrder = refundAnclProducts.map(({ subOrderId }) =>
    order.orderAnclProducts.find(
      extra => String(extra.subOrderId) === String(subOrderId) && isReturned(extra),
    ),
  );
  if (!tickets.length || forOrder.includes(undefined)) {
    throw new Refusal(
      '4402',
      '所选客票或服务已不可退，请刷新后重试',
      'Some of this can’t be refunded any more. Please load the order again',
    );
  }
  const { returnedProduct, productPrice = 0 } = order.own;
  const isProductReturned = productPrice > 0 && !returnedProduct;
  const productFee = !passive ? Math.round(productPrice * 0.1) : 0;
  return {
    tickets: tickets.map(ticket =>
      giveBack(ticket, passive ? 0 : feeOf(order, ticket, 'refund', now), ticket.salePrice?.changeFee),
    ),
    extras: [
      ...tickets.flatMap(ticket =>
        ticket.orderAnclProducts.filter(extra => isReturned(extra) && isOfOrder(order, extra)),
      ),
      ...forOrder.flatMap(extra => extra ?? []),
    ].map(extra => giveBack(extra)),
    box: isProductReturned
      ? {
          actualPaidAmt: productPrice,
          feeAmt: productFee,
          confirmRefundAmt: productPrice - productFee,
          feeRuleDesc: '<p>产品兑换航班后退票，收取产品实付金额10%的手续费。</p>',
        }
      : undefined,
  };
}

const sum = (returns: Return<unknown>[], part: 'paid' | 'kept' | 'back', of: keyof Split) =>
  returns.reduce((total, each) => total + each[part][of], 0);

/** Equal lines as one. */
function countEqual<Line extends PricedLine>(lines: Line[]): Line[] {
  const counted = new Map<string, Line>();
  for (const line of lines.filter(({ price }) => price)) {
    const key = JSON.stringify(line);
    const known = counted.get(key) ?? { ...line, quantity: 0 };
    known.quantity++;
    counted.set(key, known);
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

function toDeduction({ line }: Return<BookedTicket>, price: number): DeductionLine {
  const [name, english] = PASSENGERS[line.salePrice?.psgType ?? 'ADT'] ?? [];
  return bilingual<DeductionLine>(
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
};

function toGroups(extras: Return<OrderAnclProduct>[]): RefundAmountReply['orderAnclProducts'] {
  return [...new Set(extras.map(({ line }) => line.productType ?? ''))].map(type => {
    const group = extras.filter(({ line }) => line.productType === type);
    const [productType, english] = EXTRAS[type] ?? [type, type];
    return bilingual(
      {
        productType,
        money: sum(group, 'paid', 'cash') / 100,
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

/** What a coupon for refunds pays of each ticket's fee. */
const couponsFor = (tickets: Return<BookedTicket>[], coupons: FlightOrderCoupon[]) =>
  tickets
    .filter(({ kept }) => kept.cash)
    .map(({ line, kept }) => ({
      ticketId: line.ticketId ?? '',
      flightCouponInfos: coupons
        .filter(
          ({ productType, couponOwnerStatus }) =>
            productType === 'RETURN_TICKET' && couponOwnerStatus === 'NOTUSE',
        )
        .map(coupon => ({ ...coupon, couponCash: lowerBy(coupon, kept.cash) / 100, couponPoint: 0 })),
    }))
    .filter(({ flightCouponInfos }) => flightCouponInfos.length);

/** The payments that nothing is left of: the coupons that they were made with return. */
export function returnedPayments(order: TicketOrder, { tickets, extras }: Refund) {
  const returned: unknown[] = [...tickets, ...extras].map(({ line }) => line);
  return order.orderPayInfos.filter(payment => {
    const { priced } = linesOf(order, payment);
    return payment.couponIds?.length && priced.every(({ line }) => returned.includes(line));
  });
}

/** A refund as the passenger sees it before asking for it. */
export function toAmounts(
  order: TicketOrder,
  refund: Refund,
  coupons: FlightOrderCoupon[],
): RefundAmountReply {
  const { tickets, extras, box } = refund;
  const all = [...tickets, ...extras];
  const refundCash = sum(all, 'back', 'cash') / 100;
  return {
    refundMoney: (toCents(refundCash) + toCents(box?.confirmRefundAmt)) / 100,
    refundCash,
    refundPoint: sum(all, 'back', 'point'),
    coupons: returnedPayments(order, refund).flatMap(({ couponIds = [] }) => couponIds.map(id => ({ id }))),
    cashPayInfo: countEqual(tickets.map(({ paid }) => ({ price: paid.cash / 100, quantity: 1 }))),
    pointPayInfo: countEqual(all.map(({ paid }) => ({ price: paid.point, quantity: 1 }))),
    orderAnclProducts: toGroups(extras),
    deductionMoney: sum(all, 'kept', 'cash') / 100,
    deductionDetails: countEqual(tickets.map(each => toDeduction(each, each.kept.cash / 100))),
    deductionPoint: sum(all, 'kept', 'point'),
    deductionPoints: countEqual(tickets.map(each => toDeduction(each, each.kept.point))),
    refundCouponInfos: couponsFor(tickets, coupons),
    boxRefundInfo: box && JSON.stringify(box),
  };
}

const toSplit = ({ cash, point }: Split): AmountSplit => ({
  cash: cash / 100,
  point,
  pointScale: POINT_SCALE,
});

const toProduct = (salePrice: number, back: number, refundId: string) =>
  bilingual<OrderAnclProduct>(
    {
      productType: 'MP',
      productName: '产品',
      salePrice,
      count: 1,
      refundId,
      payInfo: toSplit({ cash: toCents(salePrice), point: 0 }),
      refundInfo: toSplit({ cash: toCents(back), point: 0 }),
    },
    { productName: 'Product' },
  );

/** Writes the refund into the order. Its tickets can't be flown any more. */
export function bookRefund(order: TicketOrder, { tickets, extras, box }: Refund, refundId: string) {
  if (box) {
    const { productPrice = 0 } = order.own;
    order.own.returnedProduct = toProduct(productPrice, box.confirmRefundAmt, refundId);
  }
  for (const { line, back } of tickets) {
    Object.assign(line, {
      status: 'REFUNDING',
      ticketStatus: 'REFUNDED',
      refundId,
      refundInfo: toSplit(back),
    });
  }
  for (const { line, back } of extras) {
    Object.assign(line, { status: 'REFUND', refundId, refundInfo: toSplit(back) });
  }
}
