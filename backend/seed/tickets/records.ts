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
import { troubleOf } from '../flights/operations';
import { toCents } from '../money';

/** An order as the ticketing system keeps it: what the app gets to see, and what only the system knows. */
export interface TicketOrder extends FlightOrder {
  orderNo: string;
  /** Every booking has one part, and an order of extras for each later purchase. */
  itemId: string;
  orderInfo: NonNullable<FlightOrder['orderInfo']>;
  itemInfo: NonNullable<FlightOrder['itemInfo']>;
  goJourneys: OrderJourney[];
  backJourneys: OrderJourney[];
  passengers: BookedPassenger[];
  orderAnclProducts: OrderAnclProduct[];
  orderPayInfos: PaymentRecord[];
  own: {
    /** Milliseconds. */
    bookedAt: number;
    /** What it took from the sale. */
    seats: { key: string; fare: Fare; count: number; seatNos: string[] }[];
    refunds: AskedRefund[];
    /** When coupons paid for the fees of refunds, by their ids. */
    feeCoupons?: Record<string, number>;
    /** What the order lists beside the latest payment of each part: those that failed, or are still open. */
    earlierPayments: PaymentRecord[];
    /** When extras were bought, by the number of their order. */
    extrasAt: Record<string, number>;
    /** The tickets that this order takes the place of, once it is paid. */
    replaces?: { order: TicketOrder; tickets: BookedTicket[] };
    /** What came back of the product that the flights were exchanged for, as its refunds list it. */
    returnedProducts?: OrderAnclProduct[];
    isOldOrder?: boolean;
  };
}

export interface AskedRefund extends RefundRecord {
  /** Milliseconds. From then on it takes its course. */
  askedAt?: number;
  /** The passenger isn't the reason. */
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

/** What a ticket is good for, in the ticketing system's words. */
export type CouponStatus = 'OPEN FOR USE' | 'CHECKED IN' | 'USED' | 'REFUNDED' | 'EXCHANGED' | 'ISSUE_FAILED';

export type PaymentRecord = TktOrderPayInfo & {
  payStatus: string;
  payPrice: number;
  /** The ticket or the extra that its coupon lowers. */
  couponFor?: string | number;
};

/** An order that isn't paid by then is gone. */
export const TIME_TO_PAY = 30 * 60_000;

export const toDateTime = (milliseconds: number) => format(milliseconds, "yyyy-MM-dd'T'HH:mm:ss");
export const hoursUntil = ({ departTime }: OrderJourney, now = Date.now()) =>
  (new Date(departTime).getTime() - now) / HOUR;
export const isCancelled = ({ flightNo, departTime }: OrderJourney) =>
  troubleOf({ flightNo, departDate: departTime.slice(0, 10) }) === 'cancelled';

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

/** Whether a ticket was exchanged or given back. */
export const isGone = ({ ticketStatus }: BookedTicket) =>
  ticketStatus === 'EXCHANGED' || ticketStatus === 'REFUNDED';

/** A ticket that came by a change costs the difference and the fee. */
function ticketCents({ salePrice = {} }: OrderTicket) {
  const { price, yq, tax, changePrice, changeFee } = salePrice;
  return changePrice === undefined
    ? toCents(price) + toCents(yq) + toCents(tax)
    : toCents(changePrice) + toCents(changeFee);
}
export const extraCents = ({ salePrice, count = 1 }: OrderAnclProduct) => toCents(salePrice) * count;

/** Others may buy extras for a ticket, too: those aren't part of its order. */
export const isOfOrder = ({ orderPayInfos }: TicketOrder, { itemId, anclOrderId }: OrderAnclProduct) =>
  orderPayInfos.some(payment =>
    anclOrderId ? payment.anclOrderId === anclOrderId : payment.itemId === itemId,
  );

/** What one payment pays for, with its price in cents. */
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
 * Asks for the money, if the price is what the passenger was told. A ticket that costs nothing is paid. People confirm
 * free extras themselves.
 */
export function charge(
  order: TicketOrder,
  owner: Pick<PaymentRecord, 'itemId' | 'anclOrderId'>,
  told?: number,
): PaymentRecord {
  const cents = linesOf(order, owner).priced.reduce((total, line) => total + line.cents, 0);
  if (told !== undefined && cents !== toCents(told)) throw priceChanged();
  const payment = { ...owner, payPrice: cents / 100, payStatus: cents || owner.anclOrderId ? '0' : '1' };
  order.orderPayInfos.push(payment);
  return payment;
}

/** What is left of an order, after something happened to some of its tickets. */
export function restate(order: TicketOrder) {
  // A flight that was flown was ticketed.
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
