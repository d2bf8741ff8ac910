import type { Backend } from '../../answers';
import { CONFIG } from '../../seed/distribution';

export function distributionRoutes({ answer }: Backend) {
  answer('GET /api/distribute/config/detail', () => CONFIG);
  answer('GET /api/distribute/distributor/detail', ({ account }) => account?.distributor ?? {});
}
