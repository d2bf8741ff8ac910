import type { Backend } from '../../answers';
import { bookingRoutes } from './booking';
import { changeRoutes } from './changes';
import { checkInRoutes } from './check-in';
import { extrasRoutes } from './extras';
import { lookupRoutes } from './lookup';
import { orderRoutes } from './orders';
import { paymentRoutes } from './payments';
import { refundRoutes } from './refunds';

export function ticketsRoutes(backend: Backend) {
  bookingRoutes(backend);
  changeRoutes(backend);
  checkInRoutes(backend);
  extrasRoutes(backend);
  lookupRoutes(backend);
  orderRoutes(backend);
  paymentRoutes(backend);
  refundRoutes(backend);
}
