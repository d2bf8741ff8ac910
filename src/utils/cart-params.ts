import type { Id } from '@/services/types/query';
import type { CartParams } from '@/services/types/trade/cart';
import { SHOP_TYPE } from './constants/items';
import { getAddressFromStorage, getReceiveLocation, type ReceiveAddress } from './delivery-region';

/** One of the user's carts. */
export interface CartScope {
  /** "O2O" for the shops of the same day. Anything else is the ordinary cart. */
  businessType?: string;
  /** One of those shops alone. */
  shopId?: Id;
}

/** What each request about a cart says: which one, and where its goods go. */
export function toCartParams({ businessType, shopId }: CartScope, region: ReceiveAddress): CartParams {
  const isO2O = businessType === SHOP_TYPE.o2o;
  return {
    type: isO2O ? SHOP_TYPE.o2o : SHOP_TYPE.b2c,
    location: { districtList: getReceiveLocation(region).districtList.map(({ id }) => Number(id)) },
    ...(isO2O && shopId && { smallCarId: Number(shopId) }),
  };
}

/** The same for the region to which the mall delivers now. */
export const getCartParams = async (scope: CartScope) => toCartParams(scope, await getAddressFromStorage());
