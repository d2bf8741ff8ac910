import { Hono } from 'hono';
import { ok } from '../../answers';
import type { World } from '../../world';

/** What the app asks about itself: settings, a newer version, the launch advertisement. */
export function appRoutes(world: World) {
  const routes = new Hono();
  routes.get('/drovel/app/config', c => ok(c, world.appConfig));
  routes.get('/basic/mobile-app/version', c =>
    ok(c, world.appVersion.num === c.req.query('num') ? {} : world.appVersion),
  );
  routes.get('/basic/mobile-app/startup', c => {
    const { image, url } = world.advertisement;
    const { origin } = new URL(c.req.url);
    return ok(c, image ? { image: origin + image, url: url && origin + url } : {});
  });
  return routes;
}
