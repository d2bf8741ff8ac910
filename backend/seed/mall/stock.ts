import type { MallItem } from './items';
import { isRunning, promotionOf } from './pricing';
import { type Variant, variantsOf } from './variants';

/** What was sold, or is kept for orders that aren't paid, by variant. At the price of a promotion it counts twice. */
export type Sold = Record<string, number>;

const inPromotion = ({ id }: Variant) => `promotion.${id}`;

export const leftOf = (sold: Sold, { id, stock, isMade, item }: Variant) =>
  isMade && !item.isItemDelete ? Math.max(0, stock - (sold[id] ?? 0)) : 0;

/** What is left at the price of the promotion. */
export function leftInPromotion(sold: Sold, variant: Variant) {
  const { pieces = 0, playType } = promotionOf(variant.item) ?? {};
  const left = leftOf(sold, variant);
  return playType === 'STRAIGHT_DOWN' ? left : Math.min(left, pieces - (sold[inPromotion(variant)] ?? 0));
}

/** Takes pieces out of the stock. A negative number brings them back. */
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
