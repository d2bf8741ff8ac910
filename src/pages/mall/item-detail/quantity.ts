import type { PurchaseAvailability, ShopSku } from '@/services/types/item-detail';
import { ITEM_BUSINESS_TYPE_DICT } from '@/utils/constants/items';
import { getPrecision, round } from '@/utils/numbers';
import type { PurchaseSource } from './item-context';
import type { ItemDynamicData } from './item-data';
import { isForCart, promotionFor } from './offers';

/** Returns the minimum quantity of a purchase. */
export function getPurchaseInit(
  { adjustStep = 1 }: Pick<ShopSku, 'adjustStep'>,
  { initPurchaseType, initPurchaseValue }: PurchaseAvailability,
) {
  const isLimited = !!initPurchaseType && initPurchaseType !== 'NOT_LIMITED';
  const minimum = (isLimited && initPurchaseValue) || 1;
  return initPurchaseType === 'QUANTITY' ? minimum : round(minimum * adjustStep, 3);
}

/** Returns the stock and the quantity limits. They depend on the action for which the sheet is open. */
export function findQuantityLimits(
  dynamicData: ItemDynamicData,
  businessType?: string,
  source?: PurchaseSource,
  isPaid?: boolean,
) {
  const { sku, selectedSkuStock, purchaseAvailabilityTO } = dynamicData;
  const promotion = promotionFor(dynamicData, isPaid);
  // The cart, and members who pay less anyway, don't use the promotion's stock.
  const isJoined = !!promotion?.isStart && source !== 'buy-now-origin' && !isForCart(promotion, source);
  const { limitPurchaseType, limitPurchaseValue } = purchaseAvailabilityTO;
  const isLimited = limitPurchaseType !== 'NOT_LIMITED' && !!limitPurchaseValue;
  const stock = isJoined ? promotion.activityStock : selectedSkuStock;
  const maximum = Math.min(
    stock,
    isLimited ? limitPurchaseValue : Number.POSITIVE_INFINITY,
    businessType === ITEM_BUSINESS_TYPE_DICT.electronicGiftCard ? 1 : Number.POSITIVE_INFINITY,
  );
  const limit = businessType === ITEM_BUSINESS_TYPE_DICT.weight ? maximum : Math.floor(maximum);
  return { stock, limit, minimum: Math.min(limit, getPurchaseInit(sku, purchaseAvailabilityTO)), isJoined };
}

/** Reduces a quantity to the limit, rounded down to whole steps. */
export function limitQuantity(
  quantity: number,
  { minimum, limit }: Pick<ReturnType<typeof findQuantityLimits>, 'minimum' | 'limit'>,
  { adjustStep }: Pick<ShopSku, 'adjustStep'>,
) {
  if (quantity <= limit) return quantity;
  const step = adjustStep || 1;
  return Math.max(minimum, getPrecision(Math.floor(getPrecision(limit / step)) * step));
}
