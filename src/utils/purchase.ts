import type { DistrictEntry } from '@/services/types/basic';
import type { OrderLineRequest, RenderRequest } from '@/services/types/trade/checkout';
import type { ORDER_SOURCE } from './constants/trade';

type OrderSource = (typeof ORDER_SOURCE)[keyof typeof ORDER_SOURCE];

type Promotion = Pick<
  RenderRequest,
  'activityTag' | 'preSellPayTypeDict' | 'isGroupPurchasing' | 'groupPurchasingId'
>;

/**
 * Route parameter with the items to buy. The cart and item pages pass it to the order confirmation:
 *
 *     NavigationService.navigate('PreOrder', { purchase: { tradeType: 'bbc', orderSource, orderLineList } });
 */
export interface Purchase extends Promotion {
  /** "o2o" for a nearby shop, "cbe" for cross-border goods. */
  tradeType: 'bbc' | 'o2o' | 'cbe';
  orderSource: OrderSource;
  orderLineList: OrderLineRequest[];
  /** Delivery region until the user chooses an address. */
  locationList?: { districtList: DistrictEntry[] };
}
