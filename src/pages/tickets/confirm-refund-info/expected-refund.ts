import { ticketFor } from '@/components/ticket-order/order-trip';
import type { OrderJourney, OrderPassenger } from '@/services/types/flight/orders';
import type {
  BoxRefundInfo,
  PricedLine,
  RefundAmountReply,
  RefundCoupon,
} from '@/services/types/flight/refunds';
import { sumYuan } from '@/utils/numbers';
import { readJson } from '@/utils/read-json';
import { refundParts, sumFares, toSegmentFare } from '../fares';

interface Application {
  passengers: OrderPassenger[];
  journeys: OrderJourney[];
  isInter?: boolean;
  coupon?: RefundCoupon;
}

const worthOf = (lines: PricedLine[] = []) =>
  sumYuan(...lines.map(({ price, quantity }) => price * quantity));

type ExtraDetail = NonNullable<
  NonNullable<RefundAmountReply['orderAnclProducts']>[number]['details']
>[number];

/** One line for each product. */
function mergeProducts(details: ExtraDetail[] = []) {
  const lines = new Map<unknown, { name: string; quantity: number; price: number }>();
  for (const { productCode, productName = '', quantity, price } of details) {
    const line = lines.get(productCode) ?? { name: productName, quantity: 0, price: 0 };
    line.quantity += quantity ?? 0;
    line.price = sumYuan(line.price, price);
    lines.set(productCode, line);
  }
  return [...lines.values()];
}

/**
 * What the tickets and extras that are given back cost, what is kept of it and what comes back. Fares are added
 * ticket by ticket; all else is what the back end says.
 */
export function getExpectedRefund(
  reply: RefundAmountReply,
  { passengers, journeys, isInter, coupon }: Application,
) {
  const {
    dividePaidAmt,
    actualPaidAmt,
    cardPaidAmt = 0,
    feeAmt = 0,
    confirmRefundAmt,
    cardRefundAmt = 0,
    feeRuleDesc,
  } = readJson<BoxRefundInfo>(reply.boxRefundInfo);
  const product = dividePaidAmt ?? actualPaidAmt ?? 0;

  const fares = journeys.map(journey => {
    const tickets = passengers.flatMap(passenger => {
      const { type } = passenger.passengerInfo;
      const ticket = ticketFor(passenger, journey);
      // Disabled soldiers and police officers are adults here.
      return ticket ? { type: type === 'GMJC' ? 'ADT' : type, salePrice: ticket.salePrice } : [];
    });
    // Abroad the taxes are one sum.
    return toSegmentFare(journey, tickets, price =>
      refundParts(price).filter(part => part !== 'tax' || !isInter || price.tax),
    );
  });
  const groups = reply.orderAnclProducts ?? [];
  const extras = groups.map(({ productType = '', money = 0, details }) => {
    const products = mergeProducts(details);
    // The money that was paid, which points may have lowered.
    const price = products.length ? sumYuan(...products.map(product => product.price)) : money;
    return { name: productType, price, products };
  });
  const ticketCash = sumYuan(worthOf(reply.cashPayInfo), ...groups.map(({ money }) => money));
  const refundPoint = reply.refundPoint ?? 0;

  return {
    fares,
    changeFees: sumYuan(...fares.map(({ lines }) => sumFares(lines, 'changeFee'))),
    extras,
    /** What the ticket was exchanged for. */
    product,
    productCards: cardPaidAmt,
    productFee: feeAmt,
    productRules: feeRuleDesc,
    total: sumYuan(...fares.map(({ total }) => total), ...extras.map(({ price }) => price), product),
    ticketCash,
    paid: { cash: sumYuan(ticketCash, product), point: worthOf(reply.pointPayInfo) },
    kept: { cash: sumYuan(reply.deductionMoney, feeAmt), point: reply.deductionPoint ?? 0 },
    refunded: {
      cash: sumYuan(reply.refundCash, confirmRefundAmt, coupon?.couponCash),
      card: cardRefundAmt,
      // No points come back where none were paid.
      point: refundPoint > 0 ? refundPoint + (coupon?.couponPoint ?? 0) : 0,
    },
  };
}
