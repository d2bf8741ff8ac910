import type { Backend } from '../../answers';
import { walletRoutes } from './wallet';

export function couponsRoutes(backend: Backend) {
  walletRoutes(backend);
}
