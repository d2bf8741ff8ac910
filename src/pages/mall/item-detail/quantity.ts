import type { PurchaseAvailability, ShopSku } from '@/services/types/item-detail';
import { ITEM_BUSINESS_TYPE_DICT } from '@/utils/constants/items';
import { getPrecision, round } from '@/utils/numbers';
import type { PurchaseSource } from './item-context';
import type { ItemDynamicData } from './item-data';
import { isForCart, promotionFor } from './offers';

/** The least that somebody can buy. */
export function getPurchaseInit(
  { adjustStep = 1 }: Pick<ShopSku, 'adjustStep'>,
  { initPurchaseType, initPurchaseValue }: PurchaseAvailability,
) {
  const isLimited = !!initPurchaseType && initPurchaseType !== 'NOT_LIMITED';
  const least = (isLimited && initPurchaseValue) || 1;
  return initPurchaseType === 'QUANTITY' ? least : round(least * adjustStep, 3);
}

/** How much of the variant somebody can buy who opened the sheet for this. */
export function findBounds(
  dynamicData: ItemDynamicData,
  businessType?: string,
  source?: PurchaseSource,
  isPaid?: boolean,
) {
  const { sku, selectedSkuStock, purchaseAvailabilityTO } = dynamicData;
  const promotion = promotionFor(dynamicData, isPaid);
  // What goes into the cart, or is cheaper for members anyway, isn't taken from the promotion's stock.
  const isJoined = !!promotion?.isStart && source !== 'buy-now-origin' && !isForCart(promotion, source);
  const { limitPurchaseType, limitPurchaseValue } = purchaseAvailabilityTO;
  const isLimited = limitPurchaseType !== 'NOT_LIMITED' && !!limitPurchaseValue;
  const stock = isJoined ? promotion.activityStock : selectedSkuStock;
  const most = Math.min(
    stock,
    isLimited ? limitPurchaseValue : Number.POSITIVE_INFINITY,
    businessType === ITEM_BUSINESS_TYPE_DICT.electronicGiftCard ? 1 : Number.POSITIVE_INFINITY,
  );
  const limit = businessType === ITEM_BUSINESS_TYPE_DICT.weight ? most : Math.floor(most);
  return { stock, limit, least: Math.min(limit, getPurchaseInit(sku, purchaseAvailabilityTO)), isJoined };
}

/** What is left of a quantity when there are fewer: whole steps, like any that is chosen. */
export function fitQuantity(
  quantity: number,
  { least, limit }: Pick<ReturnType<typeof findBounds>, 'least' | 'limit'>,
  { adjustStep }: Pick<ShopSku, 'adjustStep'>,
) {
  if (quantity <= limit) return quantity;
  const step = adjustStep || 1;
  return Math.max(least, getPrecision(Math.floor(getPrecision(limit / step)) * step));
}
