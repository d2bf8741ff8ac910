import type { Backend } from '../../answers';
import { listServices } from '../../seed/trips/service-icons';

export function serviceIconRoutes({ answer }: Backend) {
  answer('POST /api/random/item/icon', ({ c }) => listServices(new URL(c.req.url).origin));
}
