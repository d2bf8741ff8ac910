import type { Backend } from '../../answers';
import { afterSalesRoutes } from './after-sales';
import { checkoutRoutes } from './checkout';
import { giftCardRoutes } from './gift-cards';
import { mallOrderRoutes } from './orders';
import { mallPaymentRoutes } from './payments';
import { reviewRoutes } from './reviews';

export function ordersRoutes(backend: Backend) {
  afterSalesRoutes(backend);
  checkoutRoutes(backend);
  giftCardRoutes(backend);
  mallOrderRoutes(backend);
  mallPaymentRoutes(backend);
  reviewRoutes(backend);
}
