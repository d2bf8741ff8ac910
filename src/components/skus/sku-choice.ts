import type { ShopSku, SkuAttribute } from '@/services/types/item-detail';
import { getEnableSkuInfo } from '@/utils/order-texts';

/** The chosen value of each group: `{ 颜色: '红' }`. */
export type Selection = Readonly<Record<string, string>>;

export const textOf = ({ attrKey, attrVal }: SkuAttribute) => `${attrKey}:${attrVal}`;

export const selectionOf = (sku?: ShopSku): Selection =>
  Object.fromEntries((sku?.attributes ?? []).map(({ attrKey, attrVal }) => [attrKey, attrVal]));

/**
 * The values that can be chosen now, as texts. Each occurs with every chosen value of another group in some variant
 * that is for sale, though three together need not.
 */
export function findEnabled(skuList: ShopSku[], selection: Selection): Set<string> {
  const { enableSkuAttrs, enableSkus } = getEnableSkuInfo(skuList);
  const fits = (text: string) =>
    Object.entries(selection).every(
      ([attrKey, attrVal]) =>
        text.includes(attrKey) ||
        enableSkus.some(sku => sku.includes(text) && sku.includes(textOf({ attrKey, attrVal }))),
    );
  return new Set(enableSkuAttrs.filter(fits));
}

/** Chooses a value, or takes its choice back. */
export function toggle(selection: Selection, { attrKey, attrVal }: SkuAttribute): Selection {
  const { [attrKey]: chosen, ...others } = selection;
  return chosen === attrVal ? others : { ...selection, [attrKey]: attrVal };
}

/** The variant that somebody has chosen, once each of its values is. */
export const findSku = (skuList: ShopSku[], selection: Selection) =>
  skuList.find(({ attributes = [] }) =>
    attributes.every(({ attrKey, attrVal }) => selection[attrKey] === attrVal),
  );
