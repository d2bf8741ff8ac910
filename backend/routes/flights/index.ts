import type { Backend } from '../../answers';
import { areaRoutes } from './areas';
import { tripRoutes } from './trips';

export function flightsRoutes(backend: Backend) {
  areaRoutes(backend);
  tripRoutes(backend);
}
