import { Hono } from 'hono';
import { accountOf, ok } from '../answers';
import type { World } from '../world';

/** Who is logged in. A visitor gets empty records, never a 401: screens ask these addresses unasked. */
export function accountRoutes(world: World) {
  const routes = new Hono();
  routes.get('/user/web/current-user', c => ok(c, accountOf(c, world)?.user ?? {}));
  routes.post('/member/web/profile/get', c => ok(c, accountOf(c, world)?.member ?? {}));
  routes.get('/distribute/distributor/detail', c => ok(c, accountOf(c, world)?.distributor ?? {}));
  routes.get('/member/web/chat/join/customer/service/url', c => ok(c, c.req.query('url') ?? ''));
  routes.post('/trade/cart/count', c => ok(c, accountOf(c, world)?.cartCount ?? 0));
  routes.post('/trade/order/status/count', c => ok(c, accountOf(c, world)?.orderStats ?? []));
  return routes;
}
