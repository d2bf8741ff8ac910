import type { ShopSku, SkuAttributeGroup } from '@/services/types/item-detail';

/** What there is to choose between variants, in the order in which they name it. */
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
