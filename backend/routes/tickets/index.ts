import type { Backend } from '../../answers';
import { bookingRoutes } from './booking';
import { orderRoutes } from './orders';
import { paymentRoutes } from './payments';
import { refundRoutes } from './refunds';

export function ticketsRoutes(backend: Backend) {
  bookingRoutes(backend);
  orderRoutes(backend);
  paymentRoutes(backend);
  refundRoutes(backend);
}
