import type { BookedOrder } from '@/services/types/flight/booking';
import type { OrderAnclProduct } from '@/services/types/flight/orders';
import { MINUTE } from '@/utils/constants/durations';
import { Refusal } from '../../refusal';
import { brandOf } from '../../seed/flights/brands';
import { addUp } from '../../seed/means';
import { movePoints } from '../../seed/member/points';
import { dropMove, finishMove } from '../../seed/tickets/changes';
import { type Cabin, SOLD_WITHIN, toCabin } from '../../seed/tickets/extras';
import {
  closePayment,
  giveBack,
  isLate,
  isUnpaid,
  markCoupons,
  settle,
  toMeans,
} from '../../seed/tickets/payments';
import {
  type AskedRefund,
  type BookedTicket,
  hoursUntil,
  isCancelled,
  isGone,
  isOfOrder,
  journeyOf,
  journeysOf,
  linesOf,
  type PaymentRecord,
  restate,
  type TicketOrder,
  ticketsOf,
} from '../../seed/tickets/records';
import {
  cabinOf,
  changeSeat,
  findFree,
  freeSeat,
  leavePlace,
  moveSeats,
  seatsFor,
} from '../../seed/tickets/seats';
import { addTrips, followTicket } from '../../seed/tickets/trips';
import type { Account, World } from '../../world';
import { returnMeans } from '../orders/own-orders';

/** How long the office takes to look at a refund, and the money to arrive. */
const PACE = 2 * MINUTE;

function followRefunds(world: World, account: Account, order: TicketOrder) {
  for (const refund of order.own.refunds) {
    const { askedAt = Number.POSITIVE_INFINITY, status } = refund;
    if (status === 'REFUNDPAID' || Date.now() < askedAt + PACE) continue;
    refund.status = 'REFUNDING';
    if (Date.now() >= askedAt + 2 * PACE) payRefund(world, account, order, refund);
  }
}

/** The money arrives, and with it the points, and what was paid for a product. */
function payRefund(world: World, account: Account, order: TicketOrder, refund: AskedRefund) {
  refund.status = 'REFUNDPAID';
  const isOfRefund = (line: { refundId?: number | string }) => line.refundId === refund.refundId;
  const tickets = ticketsOf(order).filter(isOfRefund);
  const extras = [...tickets.flatMap(ticket => ticket.orderAnclProducts), ...order.orderAnclProducts];
  for (const ticket of tickets) ticket.status = 'REFUND';
  restate(order);
  const returned = addUp(
    [...tickets, ...extras.filter(isOfRefund)].map(({ refundInfo }) => toMeans(refundInfo)),
  );
  movePoints(account, returned.points, '机票订单退回');
  const source = account.mallOrders.find(({ code }) => code === order.itemInfo.orderSourceOrderNo);
  for (const product of order.own.returnedProducts?.filter(isOfRefund) ?? []) {
    if (source) returnMeans(world, account, source, toMeans(product.refundInfo));
  }
}

/** Leaves the waiting list for a flight, and gets the money back. */
export function stopWaiting(world: World, account: Account, order: TicketOrder): boolean {
  const { status, orderType } = order.itemInfo;
  const payment = order.orderPayInfos.find(({ itemId }) => itemId === order.itemId);
  if (!payment || status !== 'PAID' || orderType !== 'ORDER_WAIT') return false;
  order.itemInfo.status = 'CANCELLED';
  const { tickets, extras } = linesOf(order, payment);
  for (const ticket of tickets) ticket.status = 'CANCELLED';
  for (const extra of extras) extra.status = 'REFUND';
  giveBack(account, payment);
  moveSeats(world.sales, order, -1);
  return true;
}

/** Ends what wasn't paid in time, marks flights that have left, and follows refunds. */
export function passTime(world: World) {
  for (const account of world.accounts) {
    for (const order of [...account.ticketOrders, ...account.servedOrders])
      followOrder(world, account, order);
  }
}

function followOrder(world: World, account: Account, order: TicketOrder) {
  followRefunds(world, account, order);
  for (const payment of order.orderPayInfos) {
    if (isUnpaid(payment) && isLate(order, payment)) closePart(world, account, order, payment);
  }
  for (const ticket of ticketsOf(order)) followFlight(world, order, ticket);
  const journeys = journeysOf(order);
  if (journeys.some(journey => hoursUntil(journey) < 0)) stopWaiting(world, account, order);
  if (journeys.every(journey => hoursUntil(journey) < 0 && !isCancelled(journey)))
    markUsed(order.orderAnclProducts);
}

function followFlight(world: World, order: TicketOrder, ticket: BookedTicket) {
  const journey = journeyOf(order, ticket);
  const isOpen = ticket.ticketStatus === 'OPEN FOR USE' || ticket.ticketStatus === 'CHECKED IN';
  if (!isOpen || !journey) return;
  if (isCancelled(journey)) {
    // Who was checked in may change or return the ticket, too.
    setStatus(world, ticket, 'OPEN FOR USE');
    return;
  }
  if (hoursUntil(journey) < SOLD_WITHIN.JHSC[1]) decideStandby(world, order, ticket);
  if (hoursUntil(journey) >= 0) return;
  Object.assign(ticket, { ticketStatus: 'USED', status: 'USED' });
  markUsed(ticket.orderAnclProducts);
  restate(order);
}

/** Checks a passenger in, or out again. */
export function setStatus(
  { accounts }: World,
  ticket: BookedTicket,
  ticketStatus: 'OPEN FOR USE' | 'CHECKED IN',
) {
  ticket.ticketStatus = ticketStatus;
  for (const account of accounts) followTicket(account, ticket);
}

/** What went with a flight comes back no more. */
function markUsed(extras: OrderAnclProduct[]) {
  for (const extra of extras) if (extra.status === 'TICKETED') extra.status = 'USED';
}

/** Closes a payment and what it was for: seats, coupons and points are free again. */
export function closePart(world: World, account: Account, order: TicketOrder, payment: PaymentRecord) {
  closePayment(account, order, payment);
  if (payment.itemId) {
    moveSeats(world.sales, order, -1);
    dropMove(order);
  }
  for (const ticket of ticketsOf(order)) {
    for (const { anclOrderId, seatNo } of ticket.orderAnclProducts) {
      if (seatNo && anclOrderId === payment.anclOrderId) freeSeat(world.sales, order, ticket, seatNo);
    }
  }
}

/** The money is there, or there is nothing to pay: what it is for is issued. */
export function issue(
  world: World,
  account: Account,
  order: TicketOrder,
  payment: PaymentRecord,
  payType?: string,
) {
  settle(order, payment, payType);
  if (payment.anclOrderId) return moveAtGate(world, order, payment);
  const old = order.own.replaces;
  finishMove(order);
  if (old) {
    // Extras don't move to another flight.
    for (const extra of extrasWith(old.order, old.tickets)) {
      if (isOfOrder(old.order, extra)) returnExtra(account, extra);
    }
    withdraw(world, account, old.order, old.tickets);
  }
  addTrips(account, order, account.certificates);
}

/** Adds a new order to the member's: its seats are taken, and what costs nothing is issued at once. */
export function placeOrder(world: World, account: Account, order: TicketOrder): BookedOrder {
  moveSeats(world.sales, order, 1);
  account.ticketOrders.unshift(order);
  const [payment] = order.orderPayInfos;
  if (payment?.payStatus === '1') issue(world, account, order, payment);
  const { orderNo, itemId, orderInfo } = order;
  return { orderNo, itemId, totalPrice: payment?.payPrice, payValidityTime: orderInfo.payValidityTime };
}

/** Puts a passenger into the cabin of an upgrade. */
function moveUp({ sales }: World, order: TicketOrder, ticket: BookedTicket, cabin: Cabin, seatNo?: string) {
  changeSeat(sales, order, ticket, seatNo);
  Object.assign(ticket, { cabinCode: cabin, brandInfo: brandOf(cabin) });
}

/** An upgrade at the gate gives another seat at once. */
function moveAtGate(world: World, order: TicketOrder, payment: PaymentRecord) {
  const { extras } = linesOf(order, payment);
  for (const ticket of ticketsOf(order)) {
    const upgrade = ticket.orderAnclProducts.find(
      extra => extra.productType === 'DJKSC' && extras.includes(extra),
    );
    if (upgrade) moveUp(world, order, ticket, toCabin(upgrade.cabinCode), upgrade.seatNo);
  }
}

/** A standby upgrade comes true if a seat is left. If not, nobody pays for it. */
function decideStandby(world: World, order: TicketOrder, ticket: BookedTicket) {
  const standby = ticket.orderAnclProducts.find(
    ({ productType, status }) => productType === 'JHSC' && status === 'TICKETED',
  );
  const cabin = toCabin(standby?.cabinCode);
  if (!standby || cabinOf(ticket) === cabin) return;
  const seatNo = findFree(seatsFor(world.sales, order, ticket, cabin));
  const buyer = findPurchase(world, standby)?.account;
  if (seatNo) moveUp(world, order, ticket, cabin, ticket.seatNo && seatNo);
  else if (buyer) returnExtra(buyer, standby);
}

/** Gives back, once, all that was paid for an extra. */
export function returnExtra(account: Account, extra: OrderAnclProduct) {
  if (extra.status !== 'TICKETED') return;
  Object.assign(extra, { status: 'REFUND', refundInfo: extra.payInfo });
  markCoupons(account, extra.payInfo ?? {}, 'NOTUSE');
  movePoints(account, extra.payInfo?.point ?? 0, '附加服务退订');
}

/** Who bought an extra later, which may be for somebody else's ticket, and the payment for it. */
function findPurchase({ accounts }: World, { anclOrderId }: OrderAnclProduct) {
  for (const account of anclOrderId ? accounts : []) {
    for (const order of [...account.ticketOrders, ...account.servedOrders]) {
      const payment = order.orderPayInfos.find(each => each.anclOrderId === anclOrderId);
      if (payment) return { account, order, payment };
    }
  }
}

/** The extras of tickets that were exchanged or given back. Those for a whole order go with its last ticket. */
function extrasWith(order: TicketOrder, tickets: BookedTicket[]) {
  return [
    ...tickets.flatMap(({ orderAnclProducts }) => orderAnclProducts),
    ...(ticketsOf(order).every(isGone) ? order.orderAnclProducts : []),
  ];
}

/** Of tickets that were exchanged or given back the seats are free, and nobody pays for their extras any more. */
export function withdraw(world: World, account: Account, order: TicketOrder, tickets: BookedTicket[]) {
  for (const ticket of tickets) {
    leavePlace(world.sales, order, ticket);
    followTicket(account, ticket);
  }
  for (const extra of extrasWith(order, tickets)) {
    const bought = findPurchase(world, extra);
    if (!bought) continue;
    if (isUnpaid(bought.payment)) closePart(world, bought.account, bought.order, bought.payment);
    else if (bought.order !== order) returnExtra(bought.account, extra);
  }
}

/** The member's orders, the newest first. */
export function ordersOf(world: World, account: Account): TicketOrder[] {
  passTime(world);
  return account.ticketOrders;
}

/** The same with those that hold nothing but extras for other people's tickets. */
export const purchasesOf = (world: World, account: Account) => [
  ...ordersOf(world, account),
  ...account.servedOrders,
];

function findIn(orders: TicketOrder[], orderNo?: string): TicketOrder {
  const order = orders.find(each => each.orderNo === orderNo);
  if (!order) throw new Refusal('404', '订单不存在', 'We couldn’t find this order');
  return order;
}

/** An order whose tickets are the member's own, to give back or to change. */
export const findOrder = (world: World, account: Account, orderNo?: string) =>
  findIn(ordersOf(world, account), orderNo);

/** The same, or one with extras for somebody else's ticket: to look at, to pay, to give the extras back. */
export const findPurchased = (world: World, account: Account, orderNo?: string) =>
  findIn(purchasesOf(world, account), orderNo);

/** As the app gets to see it. */
export function toAnswer(order: TicketOrder) {
  const { own, ...shown } = order;
  return {
    ...shown,
    passengers: order.passengers.map(passenger => ({
      ...passenger,
      tickets: passenger.tickets.map(ticket => ({
        ...ticket,
        orderAnclProducts: ticket.orderAnclProducts.filter(extra => isOfOrder(order, extra)),
      })),
    })),
    orderPayInfos: [...own.earlierPayments, ...order.orderPayInfos],
  };
}
