import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { Hono } from 'hono';

const IMAGES = join(__dirname, '../../src/images');

/** The image CDN: the pictures that ship with the app, under the addresses by which the back end knows them. */
export function pictureRoutes() {
  const routes = new Hono();
  const send = async (path: string) => {
    const picture = await readFile(join(IMAGES, path)).catch(() => undefined);
    if (!picture) return new Response(null, { status: 404 });
    return new Response(new Uint8Array(picture), {
      headers: { 'content-type': 'image/png', 'cache-control': 'max-age=3600' },
    });
  };
  // Every seasonal theme looks like the default one here.
  routes.get('/_themes/tabbar/:theme/:file{[a-z-]+\\.png}', c => send(`tab/${c.req.param('file')}`));
  routes.get('/pictures/:folder{[a-z]+}/:file{[a-z0-9-]+\\.png}', c =>
    send(`${c.req.param('folder')}/${c.req.param('file')}`),
  );
  return routes;
}
