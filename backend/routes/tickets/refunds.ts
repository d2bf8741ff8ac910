import type { Backend } from '../../answers';
import { Refusal } from '../../refusal';
import { linesOf, moveSeats } from '../../seed/tickets/orders';
import { giveBack, isUnpaid, movePoints } from '../../seed/tickets/payments';
import { closePart, findOrder, ordersOf, toAnswer } from './own-orders';

export function refundRoutes({ answerUser, world }: Backend) {
  /** Leaves the waiting list, or gets the money of tickets that couldn't be issued. */
  answerUser('POST /api/tkt/xbe/order/invalidOrder', ({ account, payload }) => {
    const order = findOrder(world, account, payload.orderNo);
    const { status, orderType } = order.itemInfo;
    const payment = order.orderPayInfos.find(({ itemId }) => itemId === String(payload.itemId));
    const isWaiting = status === 'PAID' && orderType === 'ORDER_WAIT';
    if (!payment || (!isWaiting && status !== 'ISSUE_FAILED')) return false;
    order.itemInfo.status = isWaiting ? 'CANCELLED' : 'REFUNDING';
    const { tickets, extras } = linesOf(order, payment);
    for (const ticket of tickets) ticket.status = order.itemInfo.status;
    for (const extra of extras) extra.status = 'REFUND';
    giveBack(account, payment);
    moveSeats(world.sales, order, -1);
    return true;
  });

  answerUser('POST /api/tkt/xbe/ancl/cancel', ({ account, payload }) => {
    for (const order of ordersOf(world, account)) {
      const payment = order.orderPayInfos.find(
        each => each.anclOrderId && String(each.anclOrderId) === String(payload.anclOrderId),
      );
      if (!payment || !isUnpaid(payment)) continue;
      closePart(world, account, order, payment);
      return true;
    }
    throw new Refusal('4301', '订单已支付或已取消', 'This order is paid or cancelled already');
  });

  answerUser('POST /api/tkt/xbe/ancl/refund', ({ account, payload }) => {
    const order = findOrder(world, account, payload.orderNo);
    const extras = order.orderPayInfos.flatMap(payment => linesOf(order, payment).extras);
    const returned = payload.refundAnclProducts.map(({ subOrderId }) =>
      extras.find(extra => extra.subOrderId === String(subOrderId) && extra.status === 'TICKETED'),
    );
    for (const extra of returned) {
      if (!extra)
        throw new Refusal('4302', '该服务已退订或不可退订', 'This service can’t be returned any more');
    }
    for (const extra of returned) {
      if (!extra) continue;
      extra.status = 'REFUND';
      movePoints(account, extra.payInfo?.point ?? 0, '附加服务退订');
    }
    return true;
  });

  answerUser('POST /api/tkt/order/flight/queryRefundInfo', ({ account, payload }) => ({
    refundInfos: ordersOf(world, account).flatMap(order =>
      order.own.refunds
        .filter(({ refundId }) => String(refundId) === String(payload.refundId))
        .map(refund => ({ ...refund, orderDetailRes: toAnswer(order) })),
    ),
  }));

  answerUser('POST /api/innovation/exchange/product-article', () => ({ articleId: 11508 }));
}
