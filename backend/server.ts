import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { getRequestListener } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { createBackend, isBackendAddress } from './app';
import type { Announce } from './verification';
import type { World } from './world';

const DIST = process.env.DIST || join(__dirname, '../dist');

/** Serves the built app and its back end from one origin, as the login cookie requires it. */
function createSite(world?: World, announce?: Announce) {
  const site = new Hono();
  const backend = createBackend(world, announce);
  site.use('*', async (c, next) => (isBackendAddress(c.req.path) ? backend.fetch(c.req.raw) : next()));
  site.use('*', serveStatic({ root: DIST }));
  // All other paths are screens of the app.
  site.get('*', serveStatic({ root: DIST, path: 'index.html' }));
  return site;
}

/** Starts the site. Only for this machine, because it can be controlled without a login. Port 0 uses any free port. */
export function serve(
  port: number,
  world?: World,
  announce?: Announce,
): Promise<{ port: number; server: Server }> {
  return new Promise((resolve, reject) => {
    const server = createServer(getRequestListener(createSite(world, announce).fetch));
    server.once('error', reject);
    server.listen(port, '127.0.0.1', () => resolve({ port: (server.address() as AddressInfo).port, server }));
  });
}

if (require.main === module) {
  serve(Number(process.env.PORT || 4173), undefined, console.log)
    .catch(() => serve(0, undefined, console.log))
    .then(({ port }) => console.log(`Korvana runs at http://localhost:${port}`));
}
