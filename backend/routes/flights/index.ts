/*
 * Registers the flight endpoints by passing one backend, and with it one shared world, to five
 * route groups.
 */
import type { Backend } from '../../answers';
import { areaRoutes } from './areas';
import { regionalRoutes } from './regional';
import { searchRoutes } from './search';
import { travellerRoutes } from './travellers';
import { tripRoutes } from './trips';

export function flightsRoutes(backend: Backend) {
  areaRoutes(backend);
  searchRoutes(backend);
  travellerRoutes(backend);
  tripRoutes(backend);
  regionalRoutes(backend);
}
