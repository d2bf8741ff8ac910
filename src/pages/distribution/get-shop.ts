import { getApiDistributeShopDetail, getApiDistributeShopDetailById } from '@/services/distribution';
import type { DistributorShop } from '@/services/types/distribution';

export const isClosed = ({ status }: DistributorShop) => status === 'CLOSED' || status === 'DISABLED';

/** Returns a distributor's shop. Without an id it returns the user's own, or undefined if there is none. */
export async function getShop({ id }: { id?: number }) {
  const shop = await (id ? getApiDistributeShopDetailById({ id }) : getApiDistributeShopDetail());
  return shop?.id ? shop : undefined;
}
