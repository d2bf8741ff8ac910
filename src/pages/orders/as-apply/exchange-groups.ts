import type { ShopSku, SkuAttributeGroup } from '@/services/types/item-detail';

/** Returns the attributes of the variants with their values, in order of appearance. */
export function exchangeGroups(skus: ShopSku[]): SkuAttributeGroup[] {
  const all = skus.flatMap(({ attributes = [] }) => attributes);
  return [...new Set(all.map(({ attrKey }) => attrKey))].map(attrKey => ({
    attrKey,
    attributes: all.filter(
      (value, place) =>
        value.attrKey === attrKey &&
        all.findIndex(each => each.attrKey === attrKey && each.attrVal === value.attrVal) === place,
    ),
  }));
}
