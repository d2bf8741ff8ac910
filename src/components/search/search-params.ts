import { flag, handedOver, number, oneOf, type Reader, text } from '@/app/shell/route-params';
import type { Id } from '@/services/types/query';

/** Campaign that needs more items in the cart to apply. */
export interface GatherOrder {
  campaignGroupType?: 'SHOP' | 'PLATFORM';
  /** Description above the items. */
  playDescription?: string;
  /** Type of the cart. */
  businessType?: string;
  /** Only for shops with a separate cart, such as those with same-day delivery. */
  shopId?: Id;
  /** Cart screen to return to. */
  prevScreen: 'TabCart' | 'AliasTabCart' | 'Cart';
}

const texts: Reader<string[]> = value => {
  const all = [value ?? []].flat();
  return all.length && all.every(each => typeof each !== 'object') ? (all as string[]) : undefined;
};

/**
 * Parameters of the screens with search results. Other parameters of a link are passed on to the search unchanged, see
 * `useFirstArgs`.
 */
export const searchParams = {
  keyword: text,
  shopId: text,
  campaignId: number,
  frontCategoryId: text,
  /** "shop" searches for shops instead of items. */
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
  /** Only items in stock. */
  inStock: flag,
  /** "O2O" for same-day delivery. */
  shopType: text,
  commerceType: text,
  brandIds: texts,
  /** Selected values per group. */
  attributes: handedOver<Record<string, string[]>>(),
  /** In yuan. */
  lowPrc: number,
  highPrc: number,

  /** Origin of the search, for tracking. */
  from: text,
  optionalParams: handedOver<GatherOrder>(),
};
