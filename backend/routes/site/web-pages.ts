import { readFile } from 'node:fs/promises';
import { extname, join } from 'node:path';
import { Hono } from 'hono';

const FOLDER = join(__dirname, '../../web-pages');
const TYPES: Record<string, string> = { '.css': 'text/css', '.js': 'text/javascript' };

async function send(name: string) {
  const file = await readFile(join(FOLDER, extname(name) ? name : `${name}.html`)).catch(() => undefined);
  if (!file) return new Response('页面不存在', { status: 404 });
  const type = TYPES[extname(name)] ?? 'text/html';
  return new Response(new Uint8Array(file), { headers: { 'content-type': `${type}; charset=utf-8` } });
}

/** The airline's web pages, which the app shows in its web view, and the controls next to the phone in browsers. */
export function webPageRoutes() {
  const routes = new Hono();
  // Both result pages look the same, but the app recognises the one of tickets by its address.
  routes.get('/pages/tkt-checkout', () => send('payresult'));
  routes.get('/pages/:name{[a-z]+(?:\\.(?:css|js))?}', c => send(c.req.param('name')));
  routes.get('/olchat/:channel/', () => send('chat'));
  routes.get('/h5/selfService/irregularflight/toGetTicketPage.html', () => send('disruption'));
  // Orders of the previous sales system: flights and mystery flights.
  routes.get('/h5/ticketorder/spa/orderDetail.html', () => send('oldorder'));
  routes.get('/h5/user/orderControl.html', () => send('oldorder'));
  routes.get('/stand-in/switches.js', () => send('switches.js'));
  return routes;
}
