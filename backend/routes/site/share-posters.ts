import { type Context, Hono } from 'hono';
import { ok } from '../../answers';
import { drawPoster } from '../../posters';
import { nextId, type World } from '../../world';

/** Draws what people share. */
export function sharePosterRoutes(world: World) {
  function answer(c: Context, poster: string) {
    const name = `poster-${nextId(world)}.png`;
    const picture = new Uint8Array(drawPoster(poster, c.req.query('qrUrl') ?? ''));
    world.uploads.set(name, new File([picture], name, { type: 'image/png' }));
    return ok(c, { url: `/pictures/uploads/${name}` });
  }
  const routes = new Hono();
  routes.get('/item-share/generate', c => {
    const [, item = ''] = /\/pictures\/items\/([\w-]+)\.svg/.exec(c.req.query('imageUrl') ?? '') ?? [];
    return answer(c, item);
  });
  routes.get('/dis-shop-share/generate', c => answer(c, 'mall'));
  routes.get('/share-img/generate', c => answer(c, 'invitation'));
  return routes;
}
