import { format } from 'date-fns/format';
import type {
  FlightOrder,
  OrderAnclProduct,
  OrderJourney,
  OrderPassenger,
  OrderTicket,
  TktOrderPayInfo,
} from '@/services/types/flight/orders';
import type { RefundRecord } from '@/services/types/flight/refunds';
import { HOUR } from '@/utils/constants/durations';
import { Refusal } from '../../refusal';
import type { Fare } from '../flights/fares';
import { disruptionOf } from '../flights/operations';
import { toCents } from '../money';

/** An order of the ticketing system. `own` is never sent to the app. */
export interface TicketOrder extends FlightOrder {
  orderNo: string;
  /** Id of the booked part. Extras that are bought later have their own ids. */
  itemId: string;
  orderInfo: NonNullable<FlightOrder['orderInfo']>;
  itemInfo: NonNullable<FlightOrder['itemInfo']>;
  goJourneys: OrderJourney[];
  backJourneys: OrderJourney[];
  passengers: BookedPassenger[];
  orderAnclProducts: OrderAnclProduct[];
  orderPayInfos: PaymentRecord[];
  own: {
    /** In milliseconds. */
    bookedAt: number;
    /** Reserved seats. */
    seats: { key: string; fare: Fare; count: number; seatNos: string[] }[];
    refunds: AskedRefund[];
    /** Times when coupons paid refund fees, by coupon id. */
    feeCoupons?: Record<string, number>;
    /** Earlier payments that failed or are still pending. */
    earlierPayments: PaymentRecord[];
    /** Times when extras were bought, by the id of their order. */
    extrasAt: Record<string, number>;
    /** Tickets that this order replaces after the payment. */
    replaces?: { order: TicketOrder; tickets: BookedTicket[] };
    /** Refunds of the exchanged product. */
    returnedProducts?: OrderAnclProduct[];
    isOldOrder?: boolean;
  };
}

export interface AskedRefund extends RefundRecord {
  /** Time of the request, in milliseconds. */
  askedAt?: number;
  /** Caused by the airline. */
  isPassive?: boolean;
}

export interface BookedPassenger extends OrderPassenger {
  tickets: BookedTicket[];
}

export interface BookedTicket extends OrderTicket {
  ticketStatus?: CouponStatus;
  seatNo?: string;
  orderAnclProducts: OrderAnclProduct[];
}

/** Ticket status in the ticketing system. */
export type CouponStatus = 'OPEN FOR USE' | 'CHECKED IN' | 'USED' | 'REFUNDED' | 'EXCHANGED' | 'ISSUE_FAILED';

export type PaymentRecord = TktOrderPayInfo & {
  payStatus: string;
  payPrice: number;
  /** Id of the ticket or extra that the coupon applies to. */
  couponFor?: string | number;
};

/** Time limit for the payment, in milliseconds. */
export const TIME_TO_PAY = 30 * 60_000;

export const toDateTime = (milliseconds: number) => format(milliseconds, "yyyy-MM-dd'T'HH:mm:ss");
export const hoursUntil = ({ departTime }: OrderJourney, now = Date.now()) =>
  (new Date(departTime).getTime() - now) / HOUR;
export const isCancelled = ({ flightNo, departTime }: OrderJourney) =>
  disruptionOf({ flightNo, departDate: departTime.slice(0, 10) }) === 'cancelled';

export const priceChanged = () =>
  new Refusal('4102', '价格已变动，请重新确认订单', 'The price has changed. Please check your order again.');
export const soldOut = () =>
  new Refusal(
    '4101',
    '所选票价余票不足，请重新查询航班',
    'This fare has too few seats left. Please search again.',
  );

export const ticketsOf = ({ passengers }: TicketOrder) => passengers.flatMap(({ tickets }) => tickets);
export const journeysOf = ({ goJourneys, backJourneys }: TicketOrder) => [...goJourneys, ...backJourneys];
export const journeyOf = (order: TicketOrder, { flightId }: Pick<BookedTicket, 'flightId'>) =>
  journeysOf(order).find(journey => journey.flightId === flightId);

/** Whether a ticket was exchanged or refunded. */
export const isGone = ({ ticketStatus }: BookedTicket) =>
  ticketStatus === 'EXCHANGED' || ticketStatus === 'REFUNDED';

/** Returns the price of a ticket. After a change it is the difference plus the fee. */
function ticketCents({ salePrice = {} }: OrderTicket) {
  const { price, yq, tax, changePrice, changeFee } = salePrice;
  return changePrice === undefined
    ? toCents(price) + toCents(yq) + toCents(tax)
    : toCents(changePrice) + toCents(changeFee);
}
export const extraCents = ({ salePrice, count = 1 }: OrderAnclProduct) => toCents(salePrice) * count;

/** Whether an extra belongs to the order. Other users can also buy extras for its tickets. */
export const isOfOrder = ({ orderPayInfos }: TicketOrder, { itemId, anclOrderId }: OrderAnclProduct) =>
  orderPayInfos.some(payment =>
    anclOrderId ? payment.anclOrderId === anclOrderId : payment.itemId === itemId,
  );

/** Returns the tickets and extras of a payment, with prices in cents. */
export function linesOf(order: TicketOrder, { itemId, anclOrderId }: TktOrderPayInfo) {
  const isOwn = (extra: OrderAnclProduct) =>
    anclOrderId ? extra.anclOrderId === anclOrderId : extra.itemId === itemId;
  const all = ticketsOf(order);
  const tickets = anclOrderId ? [] : all;
  const extras = [...all.flatMap(ticket => ticket.orderAnclProducts), ...order.orderAnclProducts].filter(
    isOwn,
  );
  return {
    tickets,
    extras,
    priced: [
      ...tickets.map(ticket => ({ id: ticket.ticketId, line: ticket, cents: ticketCents(ticket) })),
      ...extras.map(extra => ({ id: extra.subOrderId, line: extra, cents: extraCents(extra) })),
    ],
  };
}

/**
 * Adds a payment, if the total is the one that was shown to the user. Free tickets are paid at once, free extras must
 * be confirmed by the user.
 */
export function charge(
  order: TicketOrder,
  owner: Pick<PaymentRecord, 'itemId' | 'anclOrderId'>,
  shownTotal?: number,
): PaymentRecord {
  const cents = linesOf(order, owner).priced.reduce((total, line) => total + line.cents, 0);
  if (shownTotal !== undefined && cents !== toCents(shownTotal)) throw priceChanged();
  const payment = { ...owner, payPrice: cents / 100, payStatus: cents || owner.anclOrderId ? '0' : '1' };
  order.orderPayInfos.push(payment);
  return payment;
}

/** Updates the status of an order after its tickets changed. */
export function updateOrderStatus(order: TicketOrder) {
  // Used tickets count as issued.
  const states = new Set(ticketsOf(order).map(({ status }) => (status === 'USED' ? 'TICKETED' : status)));
  const [first, ...others] = states;
  const isPending = states.has('REFUNDING') || states.has('CHANGING');
  const { itemInfo, goJourneys } = order;
  const isMovable = ticketsOf(order).some(
    ({ status, flightId }) => status === 'TICKETED' && flightId === goJourneys[0]?.flightId,
  );
  itemInfo.opChangeType &&= isMovable ? 1 : 2;
  if (!others.length) itemInfo.status = first as typeof itemInfo.status;
  else if (states.has('TICKETED')) itemInfo.status = isPending ? 'PARTCHANGING' : 'PARTCHANGED';
  else itemInfo.status = isPending ? 'REFUNDORCHANGING' : 'CHANGED';
}
