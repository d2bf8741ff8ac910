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

/** Merges the details to one line per product. */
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
 * Returns the price of the refunded tickets and extras, the amount withheld and the amount refunded. Fares
 * are added up by ticket. All other amounts come from the back end.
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
      // Disabled soldiers and police officers count as adults here.
      return ticket ? { type: type === 'GMJC' ? 'ADT' : type, salePrice: ticket.salePrice } : [];
    });
    // International flights have all taxes in one amount.
    return toSegmentFare(journey, tickets, price =>
      refundParts(price).filter(part => part !== 'tax' || !isInter || price.tax),
    );
  });
  const groups = reply.orderAnclProducts ?? [];
  const extras = groups.map(({ productType = '', money = 0, details }) => {
    const products = mergeProducts(details);
    // `money` is the amount paid, which points may have lowered.
    const price = products.length ? sumYuan(...products.map(product => product.price)) : money;
    return { name: productType, price, products };
  });
  const ticketCash = sumYuan(worthOf(reply.cashPayInfo), ...groups.map(({ money }) => money));
  const refundPoint = reply.refundPoint ?? 0;

  return {
    fares,
    changeFees: sumYuan(...fares.map(({ lines }) => sumFares(lines, 'changeFee'))),
    extras,
    /** The price of the product that the ticket was exchanged for. */
    product,
    productCards: cardPaidAmt,
    productFee: feeAmt,
    productRules: feeRuleDesc,
    total: sumYuan(...fares.map(({ total }) => total), ...extras.map(({ price }) => price), product),
    ticketCash,
    paid: { cash: sumYuan(ticketCash, product), point: worthOf(reply.pointPayInfo) },
    withheld: { cash: sumYuan(reply.deductionMoney, feeAmt), point: reply.deductionPoint ?? 0 },
    refunded: {
      cash: sumYuan(reply.refundCash, confirmRefundAmt, coupon?.couponCash),
      card: cardRefundAmt,
      // No points are refunded if none were paid.
      point: refundPoint > 0 ? refundPoint + (coupon?.couponPoint ?? 0) : 0,
    },
  };
}
