import type { Backend } from '../../answers';
import { flightStatusRoutes } from './flight-status';
import { serviceIconRoutes } from './service-icons';

export function tripsRoutes(backend: Backend) {
  flightStatusRoutes(backend);
  serviceIconRoutes(backend);
}
