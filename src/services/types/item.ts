import type { Id, PageQuery } from './query';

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
  inStock?: boolean;
  /** The answer says by what the items can be filtered. */
  fetchAggregation?: boolean;
  geoLocation?: GeoLocation;
  [filter: string]: unknown;
}

export interface ShopSearch {
  page: { no: number; size: number };
  /** The search word. */
  name?: string;
  [filter: string]: unknown;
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
  businessTypeDict?: string;
  pointPrc?: number;
  /** 0 when it is sold out. */
  availableQuantity?: number;
  inStock?: number;
  inventory?: number;
  shopName?: string;
  shopType?: string;
  site?: { id?: number };
  /** "GENERAL_COMMERCE", or a kind of trade across the border. */
  commerceType?: string;
  tradeType?: string;
  campaigns?: Campaign[];
  /** The campaign that runs now, in milliseconds. */
  playType?: string;
  playTags?: string | number;
  campaignStartAt?: number;
  campaignEndAt?: number;
}

export interface Campaign {
  playType?: string;
  playTags?: string | number;
}

export interface Shop {
  id: number;
  name?: string;
  logo?: string;
  mobile?: string;
  address?: { fullAddress?: string };
  /** "CLOSE" when the shop is closed. */
  status?: string;
  shopType?: string;
  merchantId?: number;
  siteName?: string;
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

/** A product whose flight is drawn or chosen later. */
export interface RandomItem {
  type?: string;
  itemDetailForApp?: unknown;
  pushAttribute?: { isWish?: boolean };
}
