/*
 * Builds a router that answers hot search words from the world and mounts the operation routes
 * under /content/up.
 */
import { Hono } from 'hono';
import { ok } from '../answers';
import type { World } from '../world';
import { operationRoutes } from './operations';

export function itemRoutes(world: World) {
  const routes = new Hono();
  routes.post('/search/hot-word', c => ok(c, { data: world.hotWords, total: world.hotWords.length }));
  routes.route('/content/up', operationRoutes(world));
  return routes;
}
