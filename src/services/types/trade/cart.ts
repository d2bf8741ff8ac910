import type { Id } from '../query';

/** Which cart a request works on, in the cart's own fields. */
export interface CartParams {
  /** False when the caller has no use for the changed cart. */
  needRefreshCart?: boolean;
  [field: string]: unknown;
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

/** Gifts of a campaign, or goods at its price. */
export interface NewCampaignLines {
  campaignCartLineList: NewCartLine[];
  cartLineIds: Id[];
  sourceType?: string;
}

export interface CartLineChange extends CampaignChoice {
  id: Id;
  skuQty?: number;
  isSelected?: boolean;
  noUseShopCampaign?: boolean;
  noUsePlatformCampaign?: boolean;
}
