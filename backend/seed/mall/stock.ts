import type { MallItem } from './items';
import { isRunning, promotionOf } from './pricing';
import { type Variant, variantsOf } from './variants';

/** Sold and reserved pieces by variant. Those at a promotion price are also counted separately. */
export type Sold = Record<string, number>;

const inPromotion = ({ id }: Variant) => `promotion.${id}`;

export const leftOf = (sold: Sold, { id, stock, isMade, item }: Variant) =>
  isMade && !item.isItemDelete ? Math.max(0, stock - (sold[id] ?? 0)) : 0;

/** Returns the stock at the promotion price. */
export function leftInPromotion(sold: Sold, variant: Variant) {
  const { pieces = 0, playType } = promotionOf(variant.item) ?? {};
  const left = leftOf(sold, variant);
  return playType === 'STRAIGHT_DOWN' ? left : Math.min(left, pieces - (sold[inPromotion(variant)] ?? 0));
}

/** Removes pieces from the stock. A negative number adds them back. */
export function takeStock(sold: Sold, variant: Variant, quantity: number, joins = false) {
  for (const key of [variant.id, ...(joins ? [inPromotion(variant)] : [])]) {
    sold[key] = (sold[key] ?? 0) + quantity;
  }
}

export const stockOf = (sold: Sold, item: MallItem) => {
  const promotion = promotionOf(item);
  const left = promotion && isRunning(promotion) ? leftInPromotion : leftOf;
  return variantsOf(item).reduce((total, variant) => total + left(sold, variant), 0);
};
