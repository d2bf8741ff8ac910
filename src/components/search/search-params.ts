import { flag, handedOver, number, oneOf, type Reader, text } from '@/app/shell/route-params';
import type { Id } from '@/services/types/query';

/** The campaign of a cart for which people look for more items. */
export interface GatherOrder {
  campaignGroupType?: 'SHOP' | 'PLATFORM';
  /** Stands above the items. */
  playDescription?: string;
  /** Of the cart. */
  businessType?: string;
  /** The shop of a cart of its own, as those of the same day have it. */
  shopId?: Id;
  /** The cart to which people go back. */
  prevScreen: 'TabCart' | 'AliasTabCart' | 'Cart';
}

const texts: Reader<string[]> = value => {
  const all = [value ?? []].flat();
  return all.length && all.every(each => typeof each !== 'object') ? (all as string[]) : undefined;
};

/**
 * What the screens with results read. It narrows the search from the start; whatever else a link names does so, too,
 * as it stands there.
 */
export const searchParams = {
  keyword: text,
  shopId: text,
  campaignId: number,
  frontCategoryId: text,
  /** "shop" looks for shops instead of items. */
  sortType: oneOf(
    'NEW_ITEM_DESC',
    'SALE_QUANTITY_DESC',
    'SALE_QUANTITY_ASC',
    'PRICE_DESC',
    'PRICE_ASC',
    'DISTRIBUTION_DESC',
    'DISTRIBUTION_ASC',
    'shop',
  ),
  /** Only what is in stock. */
  inStock: flag,
  /** "O2O" for what arrives on the same day. */
  shopType: text,
  commerceType: text,
  brandIds: texts,
  /** The chosen values of each group. */
  attributes: handedOver<Record<string, string[]>>(),
  /** In yuan. */
  lowPrc: number,
  highPrc: number,

  /** Where the search began, for the reports. */
  from: text,
  optionalParams: handedOver<GatherOrder>(),
};
