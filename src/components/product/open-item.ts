import { NavigationService } from '@/platform/navigation';
import type { Id } from '@/services/types/query';
import { ExchangeProductType } from '@/utils/constants/items';

interface OpenedItem {
  id?: Id;
  shopId?: Id;
  businessTypeDict?: string;
  /** Distributor who gets the commission. */
  dId?: Id;
}

/**
 * Opens the page of an item or flight product. "push" keeps an open item page below the new one, "navigate" replaces
 * it.
 */
export function openItem(
  { id, shopId, businessTypeDict = '', dId }: OpenedItem,
  by: 'push' | 'navigate' = 'push',
) {
  const route = ExchangeProductType.includes(businessTypeDict) ? 'RandomItemDetail' : 'ItemDetail';
  NavigationService[by](route, { shopItemId: id, shopId, dId });
}
