import { Refusal } from '../../refusal';
import { moveSeats, type TicketOrder } from '../../seed/tickets/orders';
import { closePayment, isLate, isUnpaid } from '../../seed/tickets/payments';
import type { Account, World } from '../../world';

/** Ends what wasn't paid in time: its seats, coupons and points are free again. */
function closeLateOrders(world: World) {
  for (const account of world.accounts) {
    for (const order of account.ticketOrders) {
      for (const payment of order.orderPayInfos) {
        if (isUnpaid(payment) && isLate(order, payment)) closePart(world, account, order, payment);
      }
    }
  }
}

export function closePart(
  world: World,
  account: Account,
  order: TicketOrder,
  payment: TicketOrder['orderPayInfos'][number],
) {
  closePayment(account, order, payment);
  if (payment.itemId) moveSeats(world.sales, order, -1);
}

/** The member's orders, the newest first. */
export function ordersOf(world: World, account: Account): TicketOrder[] {
  closeLateOrders(world);
  return account.ticketOrders;
}

export function findOrder(world: World, account: Account, orderNo?: string): TicketOrder {
  const order = ordersOf(world, account).find(each => each.orderNo === orderNo);
  if (!order) throw new Refusal('404', '订单不存在', 'There is no such order');
  return order;
}

/** As the app gets to see it. */
export const toAnswer = ({ own: _, ...order }: TicketOrder) => order;
