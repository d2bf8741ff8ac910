import type { Backend } from '../../answers';
import { addExtras, createOrder, moveSeats } from '../../seed/tickets/orders';
import { settle } from '../../seed/tickets/payments';
import { nextId } from '../../world';
import { findOrder, ordersOf } from './own-orders';

export function bookingRoutes({ answerUser, app, world }: Backend) {
  const numbers = { nextId: () => nextId(world) };

  answerUser('POST /api/tkt/xbe/order/bookApp', ({ account, payload }) => {
    const orders = ordersOf(world, account);
    const order = createOrder(payload, { ...numbers, sales: world.sales });
    moveSeats(world.sales, order, 1);
    orders.unshift(order);
    const [payment] = order.orderPayInfos;
    if (payment?.payStatus === '1') settle(order, payment);
    const { orderNo, itemId, orderInfo } = order;
    return { orderNo, itemId, totalPrice: payment?.payPrice, payValidityTime: orderInfo.payValidityTime };
  });

  answerUser('POST /api/tkt/xbe/ancl/book', ({ account, payload }) =>
    addExtras(findOrder(world, account, payload.orderNo), payload, numbers),
  );

  /** What the insurer was asked for, by the code that it gives away. */
  const insured = new Map<string, unknown[]>();
  answerUser('POST /api/tkt/product/insure/preBook', ({ payload: { passenger }, c }) => {
    const code = `KB${crypto.randomUUID().slice(0, 8)}`;
    insured.set(code, passenger);
    return { url: `${new URL(c.req.url).origin}/pages/insurance?offer=${code}` };
  });
  app.get('/stand-in/insurance/:code', c =>
    c.json({ success: true, data: insured.get(c.req.param('code')) ?? [] }),
  );
}
