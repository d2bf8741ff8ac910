import { Hono } from 'hono';
import { findAround, searchPlaces } from '../../seed/site/places';

/** The place search of the map provider. The app doesn't use the request client for it. */
export function placeRoutes() {
  const routes = new Hono();
  routes.get('/near', c =>
    c.json(findAround(Number(c.req.query('latitude')), Number(c.req.query('longitude')))),
  );
  routes.get('/search', c => c.json({ pois: searchPlaces(c.req.query('keyword') ?? '') }));
  return routes;
}
