import type {
  AmountSplit,
  FlightOrder,
  OrderAnclProduct,
  OrderJourney,
  OrderTicket,
} from '@/services/types/flight/orders';
import type { Id } from '@/services/types/query';
import { sumYuan } from '@/utils/numbers';
import { refundParts, sumFares, toSegmentFare } from '../fares';
import type { CashAndPoints } from '../refund-amount-parts';

export interface ExtraLine {
  productName?: string;
  salePrice: number;
  count: number;
}

const INSURANCE = 'BX';

const cardsOf = (splits: (AmountSplit | undefined)[]) => sumYuan(...splits.map(split => split?.card));

/** Payments by gift card count as money. */
const addUp = (splits: (AmountSplit | undefined)[]): CashAndPoints => ({
  cash: sumYuan(...splits.map(split => split?.cash), cardsOf(splits)),
  point: splits.reduce((sum, split) => sum + (split?.point ?? 0), 0),
});
const subtract = (from: CashAndPoints, what: CashAndPoints): CashAndPoints => ({
  cash: sumYuan(from.cash, -what.cash),
  point: from.point - what.point,
});

/** Merges extras to one line per product and price. */
function groupExtras(extras: OrderAnclProduct[]) {
  const lines = new Map<string, ExtraLine>();
  for (const { productCode, productName, salePrice = 0, count = 0 } of extras) {
    const key = `${productCode} ${salePrice}`;
    const line = lines.get(key) ?? { productName, salePrice, count: 0 };
    line.count += count;
    lines.set(key, line);
  }
  const details = [...lines.values()];
  return { details, money: sumYuan(...details.map(({ salePrice, count }) => salePrice * count)) };
}

/**
 * Returns the amounts paid, withheld and refunded for the tickets and extras of one refund. The fee for an
 * earlier change is never refunded, so it counts as neither paid nor withheld.
 */
export function getRefundAmounts(order: FlightOrder, refundId: Id, journeys: OrderJourney[]) {
  const isOfRefund = (line: { refundId?: Id }) =>
    line.refundId !== undefined && String(line.refundId) === String(refundId);
  const tickets = (order.passengers ?? []).flatMap(passenger => passenger.tickets ?? []).filter(isOfRefund);
  const extras = [
    ...(order.orderAnclProducts ?? []),
    ...tickets.flatMap(ticket => ticket.orderAnclProducts ?? []),
  ].filter(isOfRefund);

  const fares = journeys.map(journey => {
    const priced = tickets
      .filter(({ flightNo, ticketStatus }) => flightNo === journey.flightNo && ticketStatus !== 'EXCHANGED')
      .map(({ salePrice }: OrderTicket) => ({ type: salePrice?.psgType, salePrice }));
    return toSegmentFare(journey, priced, refundParts);
  });
  const changeFees = sumYuan(...fares.map(({ lines }) => sumFares(lines, 'changeFee')));
  const insurance = groupExtras(extras.filter(({ productType }) => productType === INSURANCE));
  const others = groupExtras(extras.filter(({ productType }) => productType !== INSURANCE));

  const ownCosts = { cash: changeFees, point: 0 };
  const lines = [...tickets, ...extras];
  const paid = subtract(addUp(lines.map(({ payInfo }) => payInfo)), ownCosts);
  const refunded = addUp(lines.map(({ refundInfo }) => refundInfo));
  const backToCards = cardsOf(lines.map(({ refundInfo }) => refundInfo));
  /** The part of the fee that a coupon covers. */
  const offset = addUp(
    tickets.map(({ refundInfo }) => ({
      cash: refundInfo?.refundCouponCash,
      point: refundInfo?.refundCouponPoint,
    })),
  );
  const ofTickets = subtract(addUp(tickets.map(({ payInfo }) => payInfo)), ownCosts);

  return {
    fares,
    changeFees,
    insurance,
    others,
    total: sumYuan(...fares.map(({ total }) => total), insurance.money, others.money),
    paid,
    paidByCards: cardsOf(lines.map(({ payInfo }) => payInfo)),
    refunded,
    withheld: subtract(paid, refunded),
    /** The withheld amounts: first for all tickets, without a name, then for each extra. */
    deductions: [
      { name: undefined, ...subtract(ofTickets, addUp(tickets.map(({ refundInfo }) => refundInfo))) },
      ...extras.map(({ productName, payInfo, refundInfo }) => ({
        name: productName,
        ...subtract(addUp([payInfo]), addUp([refundInfo])),
      })),
    ],
    offset,
    /** The total refund, by means of payment. */
    back: {
      cash: sumYuan(refunded.cash, -backToCards, Math.max(0, offset.cash)),
      card: backToCards,
      // No points are refunded if none were paid.
      point: refunded.point > 0 ? refunded.point + Math.max(0, offset.point) : 0,
    },
  };
}
