import type {
  FlightOrder,
  OrderAnclProduct,
  OrderPassenger,
  OrderTicket,
  TktOrderPayInfo,
} from '@/services/types/flight/orders';
import { sumYuan } from '@/utils/numbers';
import { hasPart, isPaymentFor, type PaidPart } from '@/utils/payments/payment-rules';

export interface DueTicket extends OrderTicket {
  /** Whether the payment covers the ticket itself, not only its extras. */
  isDue: boolean;
}

export interface DuePassenger extends OrderPassenger {
  tickets: DueTicket[];
}

/** Returns what a payment covers: the extras ordered with it, and the tickets awaiting payment. */
export function getDueParts(order: FlightOrder, payInfo?: TktOrderPayInfo) {
  // A payment may have both an `anclOrderId` and an `itemId`. Lines without an `anclOrderId` match by
  // `itemId` alone.
  const isOfPayment = (line: PaidPart) =>
    !!payInfo &&
    isPaymentFor(line, line.anclOrderId || !payInfo.itemId ? payInfo : { itemId: payInfo.itemId });
  const isForAll = !!payInfo && !hasPart(payInfo);
  const dueExtras = (extras: OrderAnclProduct[] = []) => extras.filter(isOfPayment);
  return {
    passengers: (order.passengers ?? []).map(
      (passenger): DuePassenger => ({
        ...passenger,
        tickets: (passenger.tickets ?? []).map(ticket => ({
          ...ticket,
          isDue: ticket.status === 'BOOKED' && (!ticket.itemId || isForAll || isOfPayment(ticket)),
          orderAnclProducts: dueExtras(ticket.orderAnclProducts),
        })),
      }),
    ),
    extras: dueExtras(order.orderAnclProducts),
  };
}

const NOTHING = {
  ticket: 0,
  /** Fuel surcharge, or all taxes of an international order. */
  yq: 0,
  tax: 0,
  insurance: 0,
  meal: 0,
  baggageDelivery: 0,
  checkBaggage: 0,
  /** Upgrades: `jhsc` by chance, `djksc` at the gate. */
  jhsc: 0,
  djksc: 0,
  mailItinerary: 0,
};
export type OrderAmounts = typeof NOTHING;

const AMOUNT_OF_EXTRA: Record<string, keyof OrderAmounts | undefined> = {
  BX: 'insurance',
  CS: 'meal',
  XL: 'checkBaggage',
  XLJS: 'baggageDelivery',
  XCDJS: 'mailItinerary',
  JHSC: 'jhsc',
  DJKSC: 'djksc',
};

/** Returns the amount due for each part. */
export function getAmounts({ passengers, extras }: ReturnType<typeof getDueParts>): OrderAmounts {
  const amounts = { ...NOTHING };
  const add = (part: keyof OrderAmounts | undefined, price = 0, count = 1) => {
    if (part) amounts[part] = sumYuan(amounts[part], price * count);
  };
  const tickets = passengers.flatMap(passenger => passenger.tickets);
  for (const { isDue, salePrice } of tickets) {
    if (!isDue) continue;
    add('ticket', salePrice?.price);
    add('yq', salePrice?.yq);
    add('tax', salePrice?.tax);
  }
  for (const extra of [...tickets.flatMap(ticket => ticket.orderAnclProducts ?? []), ...extras])
    add(AMOUNT_OF_EXTRA[extra.productType ?? ''], extra.salePrice, extra.count ?? 0);
  return amounts;
}

export const getTotal = (amounts: OrderAmounts) => sumYuan(...Object.values(amounts));
