import type { Id, PageQuery, PictureFiles } from './query';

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

export interface Article {
  id: number;
  title?: string;
  /** Rich text. */
  content?: string;
  headImageUrl?: string;
  images?: PictureFiles;
  status?: string;
  createdAt?: number;
  updatedAt?: number;
  createdBy?: { id?: number };
  /** What the user did with it. */
  operated?: string[];
  likeCount?: number;
}

export interface ArticleQuery extends PageQuery {
  id?: Id[];
  size?: number;
  categoryId?: Id | Id[];
  /** "UGC" for the users' posts. */
  articleType?: string;
  /** Several are joined by ",". */
  status?: string;
  title?: string;
}

/** A post of the user. */
export interface ArticleDraft extends Record<string, unknown> {
  articleType: 'UGC';
  status: 'PUBLISHED' | 'EDITING';
  images?: PictureFiles;
  /** The products it shows. */
  relationalIds?: Id[];
  relationalType?: string;
}

/** What a comment, a like or a visit belongs to. */
export interface Target {
  targetId: Id;
  targetType: string;
  targetOwner?: { id?: Id };
}

export interface TargetQuery {
  targetId: Id | Id[];
  targetType: string | string[];
}

export interface CommentQuery extends PageQuery {
  targetId?: Id;
  targetType: string;
  /** Sku ids, joined by ",". */
  assistTargetId?: string;
  /** Only this thread. */
  topId?: Id;
  /** Replies that come with each comment. */
  replySize?: number;
  [filter: string]: unknown;
}

export interface Comment extends Target {
  id: number;
  content?: string;
  parentId?: number;
  images?: PictureFiles;
  replyComments?: Comment[];
}

export interface CommentDraft extends Target {
  content: string;
  images?: PictureFiles;
}

export interface CommentReply extends CommentDraft {
  parentId: Id;
  topId: Id;
}

/** A like, a favourite or a visit. */
export interface UserOperation extends Target {
  opType: string;
}

/** Withdraws operations of one kind. */
export interface OperationCancel {
  id?: Id | Id[];
  targetId?: Id[];
  targetOwner?: { id?: Id };
  targetType: string;
  opType: string;
}

export interface TargetStatistics {
  targetId?: number;
  likeCount?: number;
  commentCount?: number;
  replyCommentCount?: number;
  featureCount?: number;
  hasImagesCount?: number;
  hasReviewCount?: number;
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
  count: number;
  geoLocation?: GeoLocation;
  intelligentRecommendScenes?: 'HOME';
}

/** An item as lists show it. */
export interface ItemSummary {
  id: number;
  itemName?: string;
  mainImage?: string;
  salePrc?: number;
  lowPrc?: number;
  highPrc?: number;
  originalPrc?: number;
  discountPrice?: number;
  shopId?: number;
  defaultSkuId?: number;
  businessTypeDict?: string;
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
