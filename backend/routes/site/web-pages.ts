import { readFile } from 'node:fs/promises';
import { extname, join } from 'node:path';
import { Hono } from 'hono';
import { html, raw } from 'hono/html';
import { findArticle } from '../content/articles';

const FOLDER = join(__dirname, '../../web-pages');
const TYPES: Record<string, string> = { '.css': 'text/css', '.js': 'text/javascript' };

async function send(name: string) {
  const file = await readFile(join(FOLDER, extname(name) ? name : `${name}.html`)).catch(() => undefined);
  if (!file) return new Response('页面不存在', { status: 404 });
  const type = TYPES[extname(name)] ?? 'text/html';
  return new Response(new Uint8Array(file), { headers: { 'content-type': `${type}; charset=utf-8` } });
}

/** The consent screen opens its two policies outside the app, where their address would be the app again. */
export const isPolicyAddress = (address: string) => /^\/article\?articleId=(4009|6010)&/.test(address);

/** The airline's web pages: those that the app shows in its web container, and the policies for outside the app. */
export function webPageRoutes() {
  const routes = new Hono();
  // Both ends of a payment look alike. The app knows the ticket's by its address.
  routes.get('/pages/tkt-checkout', () => send('payresult'));
  routes.get('/pages/:name{[a-z]+(?:\\.(?:css|js))?}', c => send(c.req.param('name')));
  routes.get('/olchat/:channel/', () => send('chat'));
  routes.get('/article', c => {
    const article = findArticle(c, c.req.query('articleId'));
    if (!article) return c.notFound();
    return c.html(html`<!doctype html>
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width, initial-scale=1" />
      <title>${article.title}</title>
      <link rel="stylesheet" href="/pages/style.css" />
      <main>
        <h1 style="margin-bottom: 12px">${article.title}</h1>
        ${raw(article.content)}
      </main>`);
  });
  return routes;
}
