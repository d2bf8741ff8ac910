import type { Backend } from '../../answers';
import { compensationRoutes } from './compensations';
import { documentRoutes } from './documents';
import { flightStatusRoutes } from './flight-status';
import { restrictedItemRoutes } from './restricted-items';
import { serviceIconRoutes } from './service-icons';
import { ticketLinkRoutes } from './ticket-links';
import { ticketVerificationRoutes } from './ticket-verification';

export function tripsRoutes(backend: Backend) {
  flightStatusRoutes(backend);
  serviceIconRoutes(backend);
  ticketLinkRoutes(backend);
  ticketVerificationRoutes(backend);
  compensationRoutes(backend);
  restrictedItemRoutes(backend);
  documentRoutes(backend);
}
