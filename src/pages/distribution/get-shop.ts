import { getApiDistributeShopDetail, getApiDistributeShopDetailById } from '@/services/distribution';
import type { DistributorShop } from '@/services/types/distribution';

export const isClosed = ({ status }: DistributorShop) => status === 'CLOSED' || status === 'DISABLED';

/** The shop of a distributor: the user's own without an id, and nothing for users who have none. */
export async function getShop({ id }: { id?: number }) {
  const shop = await (id ? getApiDistributeShopDetailById({ id }) : getApiDistributeShopDetail());
  return shop?.id ? shop : undefined;
}
