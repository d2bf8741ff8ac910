import type { ShopSku, SkuAttribute } from '@/services/types/item-detail';
import { getEnableSkuInfo } from '@/utils/order-texts';

/** Selected value per attribute: `{ 颜色: '红' }`. */
export type Selection = Readonly<Record<string, string>>;

export const textOf = ({ attrKey, attrVal }: SkuAttribute) => `${attrKey}:${attrVal}`;

/** Returns the values of an SKU, without those that no SKU for sale has: they would disable all others. */
export function selectionOf(sku: ShopSku | undefined, skuList: ShopSku[]): Selection {
  const { enableSkuAttrs } = getEnableSkuInfo(skuList);
  const values = (sku?.attributes ?? []).filter(value => enableSkuAttrs.includes(textOf(value)));
  return Object.fromEntries(values.map(({ attrKey, attrVal }) => [attrKey, attrVal]));
}

/**
 * Returns the selectable values, formatted by `textOf`. Each of them is available in combination with any single value
 * of the selection, but maybe not with all of them together.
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

/** Selects or deselects a value. */
export function toggle(selection: Selection, { attrKey, attrVal }: SkuAttribute): Selection {
  const { [attrKey]: chosen, ...others } = selection;
  return chosen === attrVal ? others : { ...selection, [attrKey]: attrVal };
}

/** Returns the selected SKU, or undefined while the selection is incomplete. */
export function findSku(skuList: ShopSku[], selection: Selection) {
  // An SKU that is older than the item's attributes lacks some or all of them.
  const fewest = Object.keys(selection).length || 1;
  return skuList.find(
    ({ attributes = [] }) =>
      attributes.length >= fewest &&
      attributes.every(({ attrKey, attrVal }) => selection[attrKey] === attrVal),
  );
}
