import { NavigationService } from '@/platform/navigation';
import type { Id } from '@/services/types/query';
import { ExchangeProductType } from '@/utils/constants/items';

interface OpenedItem {
  id?: Id;
  shopId?: Id;
  businessTypeDict?: string;
  /** The distributor to whom a purchase counts. */
  dId?: Id;
}

/**
 * Opens the page of an item: above one that may be open, or by "navigate" in its place. Flight products have a page
 * of their own.
 */
export function openItem(
  { id, shopId, businessTypeDict = '', dId }: OpenedItem,
  by: 'push' | 'navigate' = 'push',
) {
  const route = ExchangeProductType.includes(businessTypeDict) ? 'RandomItemDetail' : 'ItemDetail';
  NavigationService[by](route, { shopItemId: id, shopId, dId });
}
