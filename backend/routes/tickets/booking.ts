import type { Backend } from '../../answers';
import { createOrder } from '../../seed/tickets/orders';
import { checkRegion } from '../../seed/tickets/regional';
import { nextId } from '../../world';
import { passTime, placeOrder } from './own-orders';

export function bookingRoutes({ answerUser, app, world }: Backend) {
  answerUser('POST /api/tkt/xbe/order/bookApp', ({ account, payload }) => {
    passTime(world);
    const order = createOrder(payload, { sales: world.sales, nextId: () => nextId(world) });
    checkRegion(account, order);
    return placeOrder(world, account, order);
  });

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
