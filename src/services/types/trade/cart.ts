import type { BusinessType, CommerceType, LineSource, PromotionType } from '../codes';
import type { MemberCoupon } from '../coupon';
import type { ShopRecord, ShopSku } from '../item-detail';
import type { Id } from '../query';
import type { MatchedCampaign } from './campaigns';

/** The cart and delivery region of a request. */
export interface CartParams {
  /** "O2O" for the cart of same-day shops, otherwise "B2C". */
  type?: string;
  /** Limits the O2O cart to one shop. */
  smallCarId?: number;
  /** Ids of province, city and district. */
  location?: { districtList?: Id[] };
  /** False if the caller doesn't need the updated cart. */
  needRefreshCart?: boolean;
}

export interface CampaignChoice {
  /** Null for none. */
  selectShopCampaign?: Id | null;
  selectPlatformCampaign?: Id | null;
}

export interface NewCartLine extends CampaignChoice {
  shopSkuId: Id;
  skuQty: number;
  /** Price that the user saw. */
  snapshotPrc?: number | string;
}

/** Chosen gifts or add-on items of a campaign. They replace the ones chosen before. */
export interface NewCampaignLines {
  campaignCartLineList: NewCartLine[];
  cartLineIds: Id[];
  sourceType?: LineSource;
}

export interface CartLineChange extends CampaignChoice {
  id: Id;
  skuQty?: number;
  isSelected?: boolean;
  noUseShopCampaign?: boolean;
  noUsePlatformCampaign?: boolean;
}

/** The whole cart. Each change returns it. Amounts are in yuan. */
export interface Cart {
  group?: CartRoot;
  total?: CartTotal;
}

export interface CartTotal {
  /** Total of the selected lines before and after discounts, without tax. */
  excludeSkuTotalAmt?: number;
  totalAmt?: number;
  shopDiscountAmt?: number;
  platformDiscountAmt?: number;
  totalTariff?: number;
  selectedItemQty?: number;
  /** The user can choose more gifts or add-on items. */
  needReconfirm?: boolean;
}

export interface CartRoot {
  totalLineCnt?: number;
  hitPlatformCampaignList?: MatchedCampaign[];
  platformCartCouponList?: MemberCoupon[];
  children?: (ValidCartGroup | InvalidCartGroup)[];
}

/** Number of all, unavailable and selected lines. */
export interface CartCounts {
  totalLineCnt?: number;
  disableLineCnt?: number;
  selectedLineCnt?: number;
}

export interface ValidCartGroup extends CartCounts {
  type: 'VALID';
  children?: CartShopGroup[];
}

export interface InvalidCartGroup {
  type: 'INVALID';
  children?: (CartShopGroup | CartLineGroup)[];
}

export interface CartShopGroup extends CartCounts {
  type: 'SHOP';
  shop?: CartShop;
  shopCouponList?: MemberCoupon[];
  children?: (CartLineGroup | CartCampaignGroup)[];
}

export interface CartShop extends ShopRecord {
  /** Ids of the merchant and its company. */
  entity?: { id: number };
  companyEntity?: { id: number };
}

export interface CartCampaignGroup {
  type: 'CAMPAIGN';
  cartCampaign?: MatchedCampaign;
  /** Gifts or add-on items in the cart. */
  giftLineInfoList?: GiftLineInfo[];
  campaignSelectedQuantity?: number;
  children?: CartLineGroup[];
}

export interface GiftLineInfo {
  cartLineId: number;
  skuId: number;
  selectedQuantity: number;
}

export interface CartLineGroup {
  type: 'LINE';
  cartLine?: CartLine;
}

export interface CartLine {
  id: number;
  item?: {
    id?: number;
    itemName?: string;
    mainImage?: string;
    businessType?: BusinessType;
    commerceType?: CommerceType;
  };
  sku?: ShopSku;
  shop?: { id?: number };
  skuQty?: number;
  /** `actualAmt` is the price per piece or weight unit. */
  price?: { actualAmt?: number; tariff?: number };
  maxLimitQty?: number;
  minLimitQty?: number;
  isSelected?: boolean;
  isEnabled?: boolean;
  invalidType?: 'NONE' | 'SOLD_OUT' | 'OFF_SHELF' | 'OUT_OF_RANGE' | 'CAMPAIGN_NOT_SATISFIED';
  /** Two names for the same value. */
  sourceType?: LineSource;
  cartLineSourceDict?: LineSource;
  cartLineTypeDict?: string;
  isPaidMemberPrice?: boolean;
  optionalCampaignList?: MatchedCampaign[];
  matchShopCampaign?: MatchedCampaign;
  matchPlatformCampaign?: MatchedCampaign;
  noUseShopCampaign?: boolean;
  noUsePlatformCampaign?: boolean;
  /** Promotion of this item alone. */
  matchSkuCampaign?: { playType?: PromotionType };
  itemPromotion?: { campaignId?: number; benefitId?: number };
  bundledCode?: string;
}

/** Part of the cart for one campaign. */
export interface PartialCart {
  total?: { totalAmt?: number };
  group?: { selectHitCampaign?: MatchedCampaign };
}
