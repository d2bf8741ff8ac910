import type { BookedOrder } from '@/services/types/flight/booking';
import type { OrderAnclProduct } from '@/services/types/flight/orders';
import { MINUTE } from '@/utils/constants/durations';
import { Refusal } from '../../refusal';
import { brandOf } from '../../seed/flights/brands';
import { movePoints } from '../../seed/member/points';
import { addUp } from '../../seed/paid-amounts';
import { cancelChange, completeChange } from '../../seed/tickets/changes';
import { type Cabin, SOLD_WITHIN, toCabin } from '../../seed/tickets/extras';
import {
  closePayment,
  isLate,
  isUnpaid,
  markCoupons,
  returnDeductions,
  settle,
  toPaidAmounts,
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
  type TicketOrder,
  ticketsOf,
  updateOrderStatus,
} from '../../seed/tickets/records';
import {
  cabinOf,
  changeSeat,
  findFree,
  freeSeat,
  moveSeats,
  putBackOnSale,
  seatsFor,
} from '../../seed/tickets/seats';
import { addTrips, updateTrips } from '../../seed/tickets/trips';
import type { Account, World } from '../../world';
import { refundAmounts } from '../orders/own-orders';

/** Duration of each step of a refund: the review and the transfer. */
const PACE = 2 * MINUTE;

function updateRefunds(world: World, account: Account, order: TicketOrder) {
  for (const refund of order.own.refunds) {
    const { askedAt = Number.POSITIVE_INFINITY, status } = refund;
    if (status === 'REFUNDPAID' || Date.now() < askedAt + PACE) continue;
    refund.status = 'REFUNDING';
    if (Date.now() >= askedAt + 2 * PACE) payRefund(world, account, order, refund);
  }
}

/** Pays a refund: money, points and the price of an exchanged product. */
function payRefund(world: World, account: Account, order: TicketOrder, refund: AskedRefund) {
  refund.status = 'REFUNDPAID';
  const isOfRefund = (line: { refundId?: number | string }) => line.refundId === refund.refundId;
  const tickets = ticketsOf(order).filter(isOfRefund);
  const extras = [...tickets.flatMap(ticket => ticket.orderAnclProducts), ...order.orderAnclProducts];
  for (const ticket of tickets) ticket.status = 'REFUND';
  updateOrderStatus(order);
  const returned = addUp(
    [...tickets, ...extras.filter(isOfRefund)].map(({ refundInfo }) => toPaidAmounts(refundInfo)),
  );
  movePoints(account, returned.points, '机票订单退回');
  const source = account.mallOrders.find(({ code }) => code === order.itemInfo.orderSourceOrderNo);
  for (const product of order.own.returnedProducts?.filter(isOfRefund) ?? []) {
    if (source) refundAmounts(world, account, source, toPaidAmounts(product.refundInfo));
  }
}

/** Leaves the waiting list of a flight and refunds the payment. */
export function leaveWaitingList(world: World, account: Account, order: TicketOrder): boolean {
  const { status, orderType } = order.itemInfo;
  const payment = order.orderPayInfos.find(({ itemId }) => itemId === order.itemId);
  if (!payment || status !== 'PAID' || orderType !== 'ORDER_WAIT') return false;
  order.itemInfo.status = 'CANCELLED';
  const { tickets, extras } = linesOf(order, payment);
  for (const ticket of tickets) ticket.status = 'CANCELLED';
  for (const extra of extras) extra.status = 'REFUND';
  returnDeductions(account, payment);
  moveSeats(world.sales, order, -1);
  return true;
}

/** Closes unpaid orders, marks departed flights and continues refunds. */
export function applyElapsedTime(world: World) {
  for (const account of world.accounts) {
    for (const order of [...account.ticketOrders, ...account.giftOrders]) updateOrder(world, account, order);
  }
}

function updateOrder(world: World, account: Account, order: TicketOrder) {
  updateRefunds(world, account, order);
  for (const payment of order.orderPayInfos) {
    if (isUnpaid(payment) && isLate(order, payment)) closeUnpaid(world, account, order, payment);
  }
  for (const ticket of ticketsOf(order)) updateFlight(world, order, ticket);
  const journeys = journeysOf(order);
  if (journeys.some(journey => hoursUntil(journey) < 0)) leaveWaitingList(world, account, order);
  if (journeys.every(journey => hoursUntil(journey) < 0 && !isCancelled(journey)))
    markUsed(order.orderAnclProducts);
}

function updateFlight(world: World, order: TicketOrder, ticket: BookedTicket) {
  const journey = journeyOf(order, ticket);
  const isOpen = ticket.ticketStatus === 'OPEN FOR USE' || ticket.ticketStatus === 'CHECKED IN';
  if (!isOpen || !journey) return;
  if (isCancelled(journey)) {
    // Checked-in passengers can also change or refund the ticket.
    setStatus(world, ticket, 'OPEN FOR USE');
    return;
  }
  if (hoursUntil(journey) < SOLD_WITHIN.JHSC[1]) decideStandby(world, order, ticket);
  if (hoursUntil(journey) >= 0) return;
  Object.assign(ticket, { ticketStatus: 'USED', status: 'USED' });
  markUsed(ticket.orderAnclProducts);
  updateOrderStatus(order);
}

/** Checks a passenger in, or cancels the check-in. */
export function setStatus(
  { accounts }: World,
  ticket: BookedTicket,
  ticketStatus: 'OPEN FOR USE' | 'CHECKED IN',
) {
  ticket.ticketStatus = ticketStatus;
  for (const account of accounts) updateTrips(account, ticket);
}

/** Extras of departed flights can't be refunded. */
function markUsed(extras: OrderAnclProduct[]) {
  for (const extra of extras) if (extra.status === 'TICKETED') extra.status = 'USED';
}

/** Closes an unpaid payment and releases its seats, coupons and points. */
export function closeUnpaid(world: World, account: Account, order: TicketOrder, payment: PaymentRecord) {
  closePayment(account, order, payment);
  if (payment.itemId) {
    moveSeats(world.sales, order, -1);
    cancelChange(order);
  }
  for (const ticket of ticketsOf(order)) {
    for (const { anclOrderId, seatNo } of ticket.orderAnclProducts) {
      if (seatNo && anclOrderId === payment.anclOrderId) freeSeat(world.sales, order, ticket, seatNo);
    }
  }
}

/** Issues what was paid for. */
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
  completeChange(order);
  if (old) {
    // Extras aren't transferred to the new flight.
    for (const extra of extrasWith(old.order, old.tickets)) {
      if (isOfOrder(old.order, extra)) refundExtra(account, extra);
    }
    releaseTickets(world, account, old.order, old.tickets);
  }
  addTrips(account, order, account.certificates);
}

/** Places an order and reserves its seats. Free orders are issued at once. */
export function placeOrder(world: World, account: Account, order: TicketOrder): BookedOrder {
  moveSeats(world.sales, order, 1);
  account.ticketOrders.unshift(order);
  const [payment] = order.orderPayInfos;
  if (payment?.payStatus === '1') issue(world, account, order, payment);
  const { orderNo, itemId, orderInfo } = order;
  return { orderNo, itemId, totalPrice: payment?.payPrice, payValidityTime: orderInfo.payValidityTime };
}

/** Moves a passenger to the upgraded cabin. */
function upgradeCabin(
  { sales }: World,
  order: TicketOrder,
  ticket: BookedTicket,
  cabin: Cabin,
  seatNo?: string,
) {
  changeSeat(sales, order, ticket, seatNo);
  Object.assign(ticket, { cabinCode: cabin, brandInfo: brandOf(cabin) });
}

/** Applies upgrades at the gate, which include a seat. */
function moveAtGate(world: World, order: TicketOrder, payment: PaymentRecord) {
  const { extras } = linesOf(order, payment);
  for (const ticket of ticketsOf(order)) {
    const upgrade = ticket.orderAnclProducts.find(
      extra => extra.productType === 'DJKSC' && extras.includes(extra),
    );
    if (upgrade) upgradeCabin(world, order, ticket, toCabin(upgrade.cabinCode), upgrade.seatNo);
  }
}

/** Confirms a standby upgrade if a seat is free, or else refunds it. */
function decideStandby(world: World, order: TicketOrder, ticket: BookedTicket) {
  const standby = ticket.orderAnclProducts.find(
    ({ productType, status }) => productType === 'JHSC' && status === 'TICKETED',
  );
  const cabin = toCabin(standby?.cabinCode);
  if (!standby || cabinOf(ticket) === cabin) return;
  const seatNo = findFree(seatsFor(world.sales, order, ticket, cabin));
  const buyer = findPurchase(world, standby)?.account;
  if (seatNo) upgradeCabin(world, order, ticket, cabin, ticket.seatNo && seatNo);
  else if (buyer) refundExtra(buyer, standby);
}

/** Refunds an extra, unless that was done already. */
export function refundExtra(account: Account, extra: OrderAnclProduct) {
  if (extra.status !== 'TICKETED') return;
  Object.assign(extra, { status: 'REFUND', refundInfo: extra.payInfo });
  markCoupons(account, extra.payInfo ?? {}, 'NOTUSE');
  movePoints(account, extra.payInfo?.point ?? 0, '附加服务退订');
}

/** Finds the buyer and payment of an extra, which can be for someone else's ticket. */
function findPurchase({ accounts }: World, { anclOrderId }: OrderAnclProduct) {
  for (const account of anclOrderId ? accounts : []) {
    for (const order of [...account.ticketOrders, ...account.giftOrders]) {
      const payment = order.orderPayInfos.find(each => each.anclOrderId === anclOrderId);
      if (payment) return { account, order, payment };
    }
  }
}

/** Returns the extras of exchanged or refunded tickets. Those of the whole order are included with its last ticket. */
function extrasWith(order: TicketOrder, tickets: BookedTicket[]) {
  return [
    ...tickets.flatMap(({ orderAnclProducts }) => orderAnclProducts),
    ...(ticketsOf(order).every(isGone) ? order.orderAnclProducts : []),
  ];
}

/** Releases the seats of exchanged or refunded tickets, and cancels or refunds their extras. */
export function releaseTickets(world: World, account: Account, order: TicketOrder, tickets: BookedTicket[]) {
  for (const ticket of tickets) {
    putBackOnSale(world.sales, order, ticket);
    updateTrips(account, ticket);
  }
  for (const extra of extrasWith(order, tickets)) {
    const bought = findPurchase(world, extra);
    if (!bought) continue;
    if (isUnpaid(bought.payment)) closeUnpaid(world, bought.account, bought.order, bought.payment);
    else if (bought.order !== order) refundExtra(bought.account, extra);
  }
}

/** Returns the user's orders, newest first. */
export function ordersOf(world: World, account: Account): TicketOrder[] {
  applyElapsedTime(world);
  return account.ticketOrders;
}

/** Also includes orders that only contain extras for other users' tickets. */
export const purchasesOf = (world: World, account: Account) => [
  ...ordersOf(world, account),
  ...account.giftOrders,
];

function findIn(orders: TicketOrder[], orderNo?: string): TicketOrder {
  const order = orders.find(each => each.orderNo === orderNo);
  if (!order) throw new Refusal('404', '订单不存在', 'We couldn’t find this order');
  return order;
}

/** Finds an order with the user's own tickets, which can be refunded or changed. */
export const findOrder = (world: World, account: Account, orderNo?: string) =>
  findIn(ordersOf(world, account), orderNo);

/** Also finds orders with extras for other users' tickets, which can be paid and whose extras can be refunded. */
export const findPurchased = (world: World, account: Account, orderNo?: string) =>
  findIn(purchasesOf(world, account), orderNo);

/** Converts an order to a response. */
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
