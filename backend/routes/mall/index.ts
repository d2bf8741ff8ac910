import type { Backend } from '../../answers';
import { cartRoutes } from './cart';
import { categoryRoutes } from './categories';
import { mallCouponRoutes } from './coupons';
import { groupRoutes } from './groups';
import { itemRoutes } from './items';
import { operationRoutes } from './operations';
import { searchRoutes } from './search';

export function mallRoutes(backend: Backend) {
  categoryRoutes(backend);
  itemRoutes(backend);
  cartRoutes(backend);
  mallCouponRoutes(backend);
  groupRoutes(backend);
  searchRoutes(backend);
  operationRoutes(backend);
}
