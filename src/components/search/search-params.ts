import { handedOver, number, oneOf, text } from '@/app/shell/route-params';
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
  prevScreen: 'TabCart' | 'Cart';
}

/** What was chosen to narrow a search. */
export interface SearchFilters {
  /** Only what is in stock. */
  inStock?: boolean;
  /** "O2O" for what arrives on the same day. */
  shopType?: string;
  commerceType?: string;
  brandIds?: string[];
  /** By group. */
  attributes?: Record<string, string[]>;
  /** In yuan. */
  lowPrc?: number;
  highPrc?: number;
}

/** What the screens with results read. Whatever else a link names narrows the search as it stands there. */
export const searchParams = {
  keyword: text,
  /** Where the search began, for the reports. */
  from: text,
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
  optionalParams: handedOver<GatherOrder>(),
  /** Of the search that this one goes on with. */
  filters: handedOver<SearchFilters>(),
};
