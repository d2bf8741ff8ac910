import type { Backend } from '../../answers';
import { categoryRoutes } from './categories';
import { operationRoutes } from './operations';
import { searchRoutes } from './search';

export function mallRoutes(backend: Backend) {
  categoryRoutes(backend);
  searchRoutes(backend);
  operationRoutes(backend);
  backend.answer('POST /api/trade/cart/count', ({ account }) => account?.cartCount ?? 0);
}
