import type { OrderAnclProduct } from '@/services/types/flight/orders';
import type { Backend } from '../../answers';
import { ORDER_EXTRAS } from '../../seed/flights/extras';
import { notForSale } from '../../seed/tickets/extras';
import { findFareRefusal, mayHaveExtras, regionalTripsOf } from '../../seed/tickets/fare-rights';
import { createOrder } from '../../seed/tickets/orders';
import { nextId } from '../../world';
import { applyElapsedTime, placeOrder } from './own-orders';

export function bookingRoutes({ answerUser, app, world }: Backend) {
  answerUser('POST /api/tkt/xbe/order/bookApp', ({ account, payload }) => {
    applyElapsedTime(world);
    const order = createOrder(payload, { sales: world.sales, nextId: () => nextId(world) });
    const refusal = findFareRefusal(account, order.own.seats, order.passengers);
    if (refusal) throw refusal;
    const isForOrder = ({ productCode }: OrderAnclProduct) =>
      ORDER_EXTRAS.some(extra => extra.productCode === productCode);
    if (!order.orderAnclProducts.every(isForOrder)) throw notForSale();
    for (const passenger of order.passengers) {
      for (const { orderAnclProducts } of passenger.tickets) {
        if (!mayHaveExtras(account, passenger, orderAnclProducts)) throw notForSale();
      }
    }
    return placeOrder(world, account, order);
  });
  answerUser('POST /api/tkt/xbe/order/qyzk.count', ({ account }) => {
    applyElapsedTime(world);
    return { leftCount: regionalTripsOf(account) };
  });

  /** Passengers of insurance requests, by the insurer's code. */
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
