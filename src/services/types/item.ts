import type { DistrictEntry } from './basic';
import type { BusinessType, CommerceType, PromotionType, ShopType } from './codes';
import type { Id, PageQuery, Paging } from './query';

export interface FrontCategory {
  id: number;
  name?: string;
  logo?: string;
  child?: FrontCategory[];
}

export interface BackCategory {
  id: number;
  name?: string;
  level?: number;
}

export interface GeoLocation {
  lat?: number | string;
  lon?: number | string;
}

export interface ItemSearch extends PageQuery {
  keyword?: string;
  ids?: Id[];
  frontCategoryId?: Id;
  backCategoryIds?: Id[];
  brandIds?: Id[];
  /** Each with its group: "Colour:Red". */
  attributes?: string[];
  /** In yuan. */
  lowPrc?: number;
  highPrc?: number;
  inStock?: boolean;
  shopId?: Id;
  /** "O2O" for what arrives on the same day. */
  shopType?: ShopType;
  commerceType?: CommerceType;
  /** Only what takes part in it. */
  campaignId?: number;
  sortType?: ItemOrder;
  /** The answer says by what the items can be filtered. */
  fetchAggregation?: boolean;
  geoLocation?: GeoLocation;
  [filter: string]: unknown;
}

export type ItemOrder =
  | 'NEW_ITEM_DESC'
  | 'SALE_QUANTITY_DESC'
  | 'SALE_QUANTITY_ASC'
  | 'PRICE_DESC'
  | 'PRICE_ASC'
  | 'DISTRIBUTION_DESC'
  | 'DISTRIBUTION_ASC';

/** By what the items that were found can be filtered. */
export interface ItemAggregations {
  attributes?: { group: string; nameAndCounts: { name: string; count?: number }[] }[];
  brands?: SearchOption[];
  frontCategories?: SearchOption[];
  /** The kinds of shops and of trade among them. */
  shopTypes?: { key: string }[];
  commerceTypes?: { key: string }[];
  /** The filters in force. For "ATTRIBUTE" the key is the group. */
  chosen?: { type: ChosenType; key: string; name: string }[];
}

type ChosenType = 'BRAND' | 'ATTRIBUTE' | 'FRONT_CATEGORY' | 'MERCHANT_CATEGORY';

export interface SearchOption {
  key: string;
  name: string;
}

export type ItemPage<Row = ItemSummary> = Paging<Row> & ItemAggregations;

/** Recommended items come in a list, or in a record that has one. */
export type RecommendedItems = ItemSummary[] | { data?: ItemSummary[]; frontItemTOList?: ItemSummary[] };

export interface SearchSuggestion {
  keyword: string;
}

export interface ShopSearch {
  page: { no: number; size: number };
  /** The search word. */
  name?: string;
  lon?: number;
  lat?: number;
  [filter: string]: unknown;
}

/** A shop as the search finds it. */
export interface FoundShop extends Omit<Shop, 'address'> {
  shopId?: number;
  /** In kilometres. */
  distance?: number;
  /** "CROSS-BORDER" for goods from abroad. */
  tradeType?: string;
}

/** Items that the back end picks for the user. */
export interface IntelligentRecommendation {
  count?: number;
  geoLocation?: GeoLocation;
  intelligentRecommendScenes?: 'HOME';
}

/** An item as lists show it. */
export interface ItemSummary {
  /** Of the item in its shop. */
  id: number;
  itemId?: number;
  name?: string;
  /** Some services send a name for each language. */
  itemName?: string | { default?: string };
  /** What speaks for it, on one line. */
  advertise?: string;
  mainImage?: string;
  salePrc?: number;
  lowPrc?: number;
  highPrc?: number;
  originalPrc?: number;
  discountPrice?: number;
  shopId?: number;
  defaultSkuId?: number;
  businessTypeDict?: BusinessType;
  pointPrc?: number;
  /** 0 when it is sold out. */
  availableQuantity?: number;
  inStock?: number;
  inventory?: number;
  shopName?: string;
  shopType?: ShopType;
  site?: { id?: number };
  /** "GENERAL_COMMERCE", or a kind of trade across the border. */
  commerceType?: CommerceType;
  tradeType?: string;
  campaigns?: Campaign[];
  /** The campaign that runs now, in milliseconds. */
  playType?: PromotionType;
  playTags?: string | number;
  campaignStartAt?: number;
  campaignEndAt?: number;
}

export interface Campaign {
  playType?: PromotionType;
  playTags?: string | number;
  /** The variants that take part. Without them all do. */
  skus?: { skuId: number }[];
}

export interface Shop {
  id: number;
  name?: string;
  logo?: string;
  mobile?: string;
  address?: { fullAddress?: string };
  /** "CLOSE" when the shop is closed. */
  status?: string;
  shopType?: ShopType;
  merchantId?: number;
  siteName?: string;
  /** Where people find it: the region, and the street in it. */
  districtList?: DistrictEntry[];
  siteAddress?: string;
  siteLatitude?: number;
  siteLongitude?: number;
}

/** A sku, asked for at a place of delivery. */
export interface SkuAtPlace {
  provinceId?: Id;
  cityId?: Id;
  regionId?: Id;
  shopSkuId: Id;
  geoLocation?: GeoLocation;
}

export interface CampaignSkuQuery {
  benefitDiscountTO: { id: Id; discount: { id: Id } };
  id: Id;
  discountContentId?: Id;
  buyerId?: Id;
  lastMatchedStep?: unknown;
}
