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
  /** With their groups, such as "Colour:Red". */
  attributes?: string[];
  /** In yuan. */
  lowPrc?: number;
  highPrc?: number;
  inStock?: boolean;
  shopId?: Id;
  /** "O2O" for same-day delivery. */
  shopType?: ShopType;
  commerceType?: CommerceType;
  /** Limits the search to a campaign. */
  campaignId?: number;
  sortType?: ItemOrder;
  /** Whether to include the possible filters in the response. */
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

/** Possible filters for a search result. */
export interface ItemAggregations {
  attributes?: { group: string; nameAndCounts: { name: string; count?: number }[] }[];
  brands?: SearchOption[];
  frontCategories?: SearchOption[];
  /** Types of shops and of trade in the result. */
  shopTypes?: { key: string }[];
  commerceTypes?: { key: string }[];
  /** Active filters. For "ATTRIBUTE" the key is the attribute group. */
  chosen?: { type: ChosenType; key: string; name: string }[];
}

type ChosenType = 'BRAND' | 'ATTRIBUTE' | 'FRONT_CATEGORY' | 'MERCHANT_CATEGORY';

export interface SearchOption {
  key: string;
  name: string;
}

export type ItemPage<Row = ItemSummary> = Paging<Row> & ItemAggregations;

/** A list, or a record that contains one. */
export type RecommendedItems = ItemSummary[] | { data?: ItemSummary[]; frontItemTOList?: ItemSummary[] };

export interface SearchSuggestion {
  keyword: string;
}

export interface ShopSearch {
  page: { no: number; size: number };
  /** The search text. */
  name?: string;
  lon?: number;
  lat?: number;
  [filter: string]: unknown;
}

/** A shop in a search result. */
export interface FoundShop extends Omit<Shop, 'address'> {
  shopId?: number;
  /** In kilometres. */
  distance?: number;
  /** "CROSS-BORDER" for imported goods. */
  tradeType?: string;
}

/** Request for personalised recommendations. */
export interface IntelligentRecommendation {
  count?: number;
  geoLocation?: GeoLocation;
  intelligentRecommendScenes?: 'HOME';
}

/** An item in a list. */
export interface ItemSummary {
  /** Id of the item in its shop. */
  id: number;
  itemId?: number;
  name?: string;
  /** Some services return a record with a text per language. */
  itemName?: string | { default?: string };
  /** Slogan in one line. */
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
  /** 0 if sold out. */
  availableQuantity?: number;
  inStock?: number;
  inventory?: number;
  shopName?: string;
  shopType?: ShopType;
  site?: { id?: number };
  commerceType?: CommerceType;
  tradeType?: string;
  campaigns?: Campaign[];
  /** The current campaign, with timestamps. */
  playType?: PromotionType;
  playTags?: string | number;
  campaignStartAt?: number;
  campaignEndAt?: number;
}

export interface Campaign {
  playType?: PromotionType;
  playTags?: string | number;
  /** SKUs in the campaign. Missing if all are. */
  skus?: { skuId: number }[];
}

export interface Shop {
  id: number;
  name?: string;
  logo?: string;
  mobile?: string;
  address?: { fullAddress?: string };
  /** "CLOSE" if the shop is closed. */
  status?: string;
  shopType?: ShopType;
  merchantId?: number;
  siteName?: string;
  /** Region and street address of the shop. */
  districtList?: DistrictEntry[];
  siteAddress?: string;
  siteLatitude?: number;
  siteLongitude?: number;
}

/** Request for a SKU in a delivery region. */
export interface SkuQuery {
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
