import type { Backend } from '../../answers';
import { categoryRoutes } from './categories';
import { commentRoutes } from './comments';
import { mallCouponRoutes } from './coupons';
import { groupRoutes } from './groups';
import { itemRoutes } from './items';
import { operationRoutes } from './operations';
import { searchRoutes } from './search';

export function mallRoutes(backend: Backend) {
  categoryRoutes(backend);
  itemRoutes(backend);
  commentRoutes(backend);
  mallCouponRoutes(backend);
  groupRoutes(backend);
  searchRoutes(backend);
  operationRoutes(backend);
  backend.answer('POST /api/trade/cart/count', ({ account }) => account?.cartCount ?? 0);
}
