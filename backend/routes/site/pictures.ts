import { readFile } from 'node:fs/promises';
import { basename, extname, join } from 'node:path';
import { Hono } from 'hono';
import { drawView } from '../../seed/mall/views';

const APP_IMAGES = join(__dirname, '../../../src/images');
const OWN_IMAGES = join(__dirname, '../../pictures');
const TYPES: Record<string, string> = {
  '.mp4': 'video/mp4',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.webm': 'video/webm',
  '.webp': 'image/webp',
};
/** Themes with their own pictures. All others use the default ones. */
const SEASONS = ['spring', 'summer'];

async function send(path: string) {
  const picture = await readFile(join(path.endsWith('.png') ? APP_IMAGES : OWN_IMAGES, path)).catch(
    () => undefined,
  );
  return picture ? respond(path, new Uint8Array(picture)) : new Response(null, { status: 404 });
}

const respond = (path: string, picture: Uint8Array<ArrayBuffer> | string) =>
  new Response(picture, {
    headers: { 'content-type': TYPES[extname(path)] ?? '', 'cache-control': 'max-age=3600' },
  });

/** Sends the part of the file that the browser asks for. Safari only plays videos that it can load in parts. */
async function sendPart(path: string, range = '') {
  const file = await send(path);
  const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(range) ?? [];
  if (!from || !file.ok) return file;
  const bytes = await file.arrayBuffer();
  const end = Math.min(to ? Number(to) + 1 : bytes.byteLength, bytes.byteLength);
  file.headers.set('content-range', `bytes ${from}-${end - 1}/${bytes.byteLength}`);
  return new Response(bytes.slice(Number(from), end), { status: 206, headers: file.headers });
}

/** The image CDN. Serves the pictures of the app and of the back end. */
export function pictureRoutes() {
  const routes = new Hono();
  routes.get('/_themes/:group{main|distribution|tabbar}/:picture{[^/]*/[a-z-]+\\.png}', c => {
    const { group, picture } = c.req.param();
    const theme = SEASONS.find(season => picture.startsWith(`${season}/`)) ?? 'default';
    return send(`themes/${theme}/${group}/${basename(picture, '.png')}.webp`);
  });
  routes.get('/images/:picture{[a-z-]+/[a-z-]+\\.png}', c =>
    send(`banners/${c.req.param('picture').replace('.png', '.webp')}`),
  );
  routes.get('/pictures/items/:view{[a-z-]+--[a-z]+\\.svg}', async c => {
    const [item, view = ''] = basename(c.req.param('view'), '.svg').split('--');
    const drawing = await send(`items/${item}.svg`);
    return drawing.ok ? respond('view.svg', drawView(await drawing.text(), view)) : drawing;
  });
  routes.get('/pictures/:folder{[a-z]+}/:file{[a-z0-9-]+\\.(?:png|svg|webp|webm|mp4)}', c =>
    sendPart(`${c.req.param('folder')}/${c.req.param('file')}`, c.req.header('range')),
  );
  return routes;
}
