import type { Backend } from '../../answers';
import { cardRoutes } from './cards';
import { codeRoutes } from './codes';
import { offerRoutes } from './offers';
import { posterRoutes } from './posters';
import { recruitmentRoutes } from './recruitment';
import { walletRoutes } from './wallet';

export function couponsRoutes(backend: Backend) {
  walletRoutes(backend);
  codeRoutes(backend);
  offerRoutes(backend);
  cardRoutes(backend);
  posterRoutes(backend);
  recruitmentRoutes(backend);
}
