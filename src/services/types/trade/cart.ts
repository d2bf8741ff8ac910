import type { BusinessType, CommerceType, LineSource, PromotionType } from '../codes';
import type { MemberCoupon } from '../coupon';
import type { ShopRecord, ShopSku } from '../item-detail';
import type { Id } from '../query';
import type { MatchedCampaign } from './campaigns';

/** Which cart a request works on, and where its goods go. */
export interface CartParams {
  /** "O2O" for the shops of the same day, "B2C" for all others. */
  type?: string;
  /** Only the cart of this shop of the same day. */
  smallCarId?: number;
  /** The ids of province, city and region. */
  location?: { districtList?: Id[] };
  /** False when the caller has no use for the changed cart. */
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
  /** The price that the user saw. */
  snapshotPrc?: number | string;
}

/** Gifts of a campaign, or goods at its price. They take the place of those that were chosen before. */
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

/** The whole cart, as every change of it answers. Amounts are in yuan. */
export interface Cart {
  group?: CartRoot;
  total?: CartTotal;
}

export interface CartTotal {
  /** What is selected, before and after the discounts. Neither has the tax. */
  excludeSkuTotalAmt?: number;
  totalAmt?: number;
  shopDiscountAmt?: number;
  platformDiscountAmt?: number;
  totalTariff?: number;
  selectedItemQty?: number;
  /** Fewer gifts or add-ons are chosen than a campaign allows. */
  needReconfirm?: boolean;
}

export interface CartRoot {
  totalLineCnt?: number;
  hitPlatformCampaignList?: MatchedCampaign[];
  platformCartCouponList?: MemberCoupon[];
  children?: (ValidCartGroup | InvalidCartGroup)[];
}

/** How many lines there are, can't be selected, and are. */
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
  /** The merchant, and the company behind it. */
  entity?: { id: number };
  companyEntity?: { id: number };
}

export interface CartCampaignGroup {
  type: 'CAMPAIGN';
  cartCampaign?: MatchedCampaign;
  /** The gifts or add-ons that are in the cart. */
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
  /** `actualAmt` is that of one piece, or one unit of weighed goods. */
  price?: { actualAmt?: number; tariff?: number };
  maxLimitQty?: number;
  minLimitQty?: number;
  isSelected?: boolean;
  isEnabled?: boolean;
  invalidType?: 'NONE' | 'SOLD_OUT' | 'OFF_SHELF' | 'OUT_OF_RANGE' | 'CAMPAIGN_NOT_SATISFIED';
  /** By two names. */
  sourceType?: LineSource;
  cartLineSourceDict?: LineSource;
  cartLineTypeDict?: string;
  isPaidMemberPrice?: boolean;
  optionalCampaignList?: MatchedCampaign[];
  matchShopCampaign?: MatchedCampaign;
  matchPlatformCampaign?: MatchedCampaign;
  noUseShopCampaign?: boolean;
  noUsePlatformCampaign?: boolean;
  /** The promotion of the item itself. */
  matchSkuCampaign?: { playType?: PromotionType };
  itemPromotion?: { campaignId?: number; benefitId?: number };
  bundledCode?: string;
}

/** The lines of one campaign alone. */
export interface PartialCart {
  total?: { totalAmt?: number };
  group?: { selectHitCampaign?: MatchedCampaign };
}
