import { Hono } from 'hono';
import { findAround, searchPlaces } from '../../seed/site/places';

/** The searches of the map firm, which the app asks without the request client. */
export function placeRoutes() {
  const routes = new Hono();
  routes.get('/near', c =>
    c.json(findAround(Number(c.req.query('latitude')), Number(c.req.query('longitude')))),
  );
  routes.get('/search', c => c.json({ pois: searchPlaces(c.req.query('keyword') ?? '') }));
  return routes;
}
