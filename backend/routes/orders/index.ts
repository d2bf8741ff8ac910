/*
 * Registers the routes for mall orders on one backend, so that a single call is enough and the
 * parts share the same world. A new group of routes has to be added here to be reachable.
 */
import type { Backend } from '../../answers';
import { afterSalesRoutes } from './after-sales';
import { checkoutRoutes } from './checkout';
import { exchangeRoutes } from './exchanges';
import { flightProductRoutes } from './flight-products';
import { giftCardRoutes } from './gift-cards';
import { mallOrderRoutes } from './orders';
import { mallPaymentRoutes } from './payments';
import { reviewRoutes } from './reviews';

export function ordersRoutes(backend: Backend) {
  afterSalesRoutes(backend);
  checkoutRoutes(backend);
  exchangeRoutes(backend);
  flightProductRoutes(backend);
  giftCardRoutes(backend);
  mallOrderRoutes(backend);
  mallPaymentRoutes(backend);
  reviewRoutes(backend);
}
