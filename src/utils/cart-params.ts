import type { Id } from '@/services/types/query';
import type { CartParams } from '@/services/types/trade/cart';
import { SHOP_TYPE } from './constants/items';
import { getAddressFromStorage, getReceiveLocation, type ReceiveAddress } from './delivery-region';

export interface CartScope {
  /** "O2O" for the cart of same-day shops. Any other value means the ordinary cart. */
  businessType?: string;
  /** Limits the O2O cart to one shop. */
  shopId?: Id;
}

/** Returns the fields that every cart request needs: the cart and the delivery region. */
export function toCartParams({ businessType, shopId }: CartScope, region: ReceiveAddress): CartParams {
  const isO2O = businessType === SHOP_TYPE.o2o;
  return {
    type: isO2O ? SHOP_TYPE.o2o : SHOP_TYPE.b2c,
    location: { districtList: getReceiveLocation(region).districtList.map(({ id }) => Number(id)) },
    ...(isO2O && shopId && { smallCarId: Number(shopId) }),
  };
}

/** Same as `toCartParams`, with the current delivery region. */
export const getCartParams = async (scope: CartScope) => toCartParams(scope, await getAddressFromStorage());
