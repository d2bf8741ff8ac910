import { Hono } from 'hono';
import { ok } from '../answers';
import type { World } from '../world';

export function itemRoutes(world: World) {
  const routes = new Hono();
  routes.post('/search/hot-word', c => ok(c, { data: world.hotWords, total: world.hotWords.length }));
  return routes;
}
