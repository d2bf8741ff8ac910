import type { DistrictEntry } from '@/services/types/basic';
import type { OrderLineRequest, RenderRequest } from '@/services/types/trade/checkout';
import type { ORDER_SOURCE } from './constants/trade';

type OrderSource = (typeof ORDER_SOURCE)[keyof typeof ORDER_SOURCE];

type Promotion = Pick<
  RenderRequest,
  'activityTag' | 'preSellPayTypeDict' | 'isGroupPurchasing' | 'groupPurchasingId'
>;

/**
 * What is to be bought. The cart or an item's page hands it to the page that confirms the order:
 *
 *     NavigationService.navigate('PreOrder', { purchase: { tradeType: 'bbc', orderSource, orderLineList } });
 */
export interface Purchase extends Promotion {
  /** "o2o" comes from a shop nearby, "cbe" from abroad. */
  tradeType: 'bbc' | 'o2o' | 'cbe';
  orderSource: OrderSource;
  /** As the back end takes them. */
  orderLineList: OrderLineRequest[];
  /** Where it goes until an address is chosen. */
  locationList?: { districtList: DistrictEntry[] };
}
