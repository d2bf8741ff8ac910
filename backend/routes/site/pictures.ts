import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { Hono } from 'hono';

const APP_IMAGES = join(__dirname, '../../../src/images');
const OWN_IMAGES = join(__dirname, '../../pictures');

async function send(path: string) {
  const isOwn = path.endsWith('.svg');
  const picture = await readFile(join(isOwn ? OWN_IMAGES : APP_IMAGES, path)).catch(() => undefined);
  if (!picture) return new Response(null, { status: 404 });
  return new Response(new Uint8Array(picture), {
    headers: { 'content-type': isOwn ? 'image/svg+xml' : 'image/png', 'cache-control': 'max-age=3600' },
  });
}

/** The image CDN: pictures that ship with the app, under the addresses by which the back end knows them, and its own. */
export function pictureRoutes() {
  const routes = new Hono();
  // Every seasonal theme looks like the default one here.
  routes.get('/_themes/tabbar/:theme/:file{[a-z-]+\\.png}', c => send(`tab/${c.req.param('file')}`));
  routes.get('/pictures/:folder{[a-z]+}/:file{[a-z0-9-]+\\.(?:png|svg)}', c =>
    send(`${c.req.param('folder')}/${c.req.param('file')}`),
  );
  return routes;
}
