import { Hono } from 'hono';
import { logIn, ok } from '../../answers';
import { createWorld, type World } from '../../world';

/** How a person or a journey steers the stand-in: its mood, its settings, who is logged in. */
export function controlRoutes(world: World) {
  const routes = new Hono();
  routes.post('/mood', async c => ok(c, Object.assign(world.mood, await c.req.json())));
  routes.post('/app-config', async c => ok(c, Object.assign(world.appConfig, await c.req.json())));
  routes.post('/app-version', async c => ok(c, Object.assign(world.appVersion, await c.req.json())));
  routes.post('/advertisement', async c => {
    world.advertisement = await c.req.json();
    return ok(c, world.advertisement);
  });
  routes.post('/login', c => {
    const [account] = world.accounts;
    if (account) logIn(c, world, account);
    return ok(c, account?.user);
  });
  /** The codes that were sent, the newest first. */
  routes.get('/sms', c => ok(c, world.sms.toReversed()));
  routes.post('/reset', c => ok(c, Object.assign(world, createWorld()).mood));
  return routes;
}
