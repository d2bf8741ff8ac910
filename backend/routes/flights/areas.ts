/*
 * Serves the airport and city lists. With hotFlag the city list is cut to its first entries, so
 * the order of listCities decides which cities count as hot.
 */
import type { Backend } from '../../answers';
import { listAirports, listCities, listForeignCities } from '../../seed/flights/airports';

const HOT_CITIES = 8;

export function areaRoutes({ answer }: Backend) {
  answer('POST /api/tkt/product/xbe/airport/query', listAirports);
  answer('POST /api/tkt/product/xbe/city/query', ({ payload }) =>
    payload.hotFlag ? listCities().slice(0, HOT_CITIES) : listCities(),
  );
  answer('POST /api/tkt/product/xbe/city.gj/query', listForeignCities);
}
