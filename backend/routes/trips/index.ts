import type { Backend } from '../../answers';
import { compensationRoutes } from './compensations';
import { flightStatusRoutes } from './flight-status';
import { serviceIconRoutes } from './service-icons';
import { ticketLinkRoutes } from './ticket-links';
import { ticketVerificationRoutes } from './ticket-verification';

export function tripsRoutes(backend: Backend) {
  flightStatusRoutes(backend);
  serviceIconRoutes(backend);
  ticketLinkRoutes(backend);
  ticketVerificationRoutes(backend);
  compensationRoutes(backend);
}
