import { Hono } from 'hono';
import { ok, speaksEnglish } from '../../answers';
import { createDiallingCodes } from '../../seed/account/dialling-codes';
import { listAirports, listCities, listForeignCities } from '../../seed/flights/airports';

const HOT_CITIES = 8;

/** Cities, airports and dialling codes for the pickers. */
export function areaRoutes() {
  const routes = new Hono();
  // This one answers a text that the app parses.
  routes.get('/user/web/mobile/get-mobileprefixlist', c => {
    return ok(c, JSON.stringify(createDiallingCodes(speaksEnglish(c) ? 'en' : 'zh')));
  });

  const reply = (rows: unknown[]) => ({
    resultCode: 200,
    resultData: rows,
    pageInfo: { totalCount: rows.length },
  });
  routes.post('/tkt/product/xbe/airport/query', c => c.json(reply(listAirports())));
  routes.post('/tkt/product/xbe/city/query', async c => {
    const { reqData } = await c.req.json();
    return c.json(reply(reqData.hotFlag ? listCities().slice(0, HOT_CITIES) : listCities()));
  });
  routes.post('/tkt/product/xbe/city.gj/query', c => c.json(reply(listForeignCities())));
  return routes;
}
