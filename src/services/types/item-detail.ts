import type { BusinessType, CommerceType, PromotionType } from './codes';
import type { Shop } from './item';
import type { ById, Id, PictureFiles } from './query';

export interface SkuAttribute {
  /** Name of the group, such as "Colour". */
  attrKey: string;
  attrVal: string;
}

/** Options of an attribute, in display order. */
export interface SkuAttributeGroup {
  attrKey: string;
  attributes: (SkuAttribute & { image?: string; showImage?: boolean })[];
}

/** A variant of an item in its shop. Amounts are in yuan. */
export interface ShopSku {
  id: number;
  skuName?: string;
  /** One entry per attribute group. */
  attributes?: SkuAttribute[];
  skuStatusDict?: 'ENABLED' | 'DISABLED';
  salePrc?: number;
  /** List price, shown with a strike-through. */
  originalPrc?: number;
  /** "POINT" items cost points and, if `salePrc` is set, also money. */
  priceType?: 'CASH' | 'POINT';
  pointPrc?: number;
  image?: string;
  /** Quantities must be a multiple of it. Can be a fraction for items sold by weight. */
  adjustStep?: number;
  /** Unit of an item sold by weight, such as "kg". */
  unitName?: string;
  marketingUnit?: string;
  businessType?: BusinessType;
  itemType?: string;
  /** A bundle of several SKUs. */
  isGroup?: boolean;
  /** Only for flight products: their subtype. */
  businessSubType?: string;
  shopItemId?: number;
  shopId?: number;
  shopItem?: {
    itemName?: string;
    mainImage?: string;
    businessType?: BusinessType;
    commerceType?: CommerceType;
  };
}

/** A shop in item details and orders. */
export interface ShopRecord extends Omit<Shop, 'id' | 'address'> {
  id: number;
  shopName?: string;
  /** "CROSS-BORDER" for imported goods. */
  tradeType?: string;
  address?: { fullAddress?: string; detailAddress?: string };
}

export interface DistributeReward {
  /** In yuan, or a number of points. */
  reward?: number;
  rewardType?: 'CASH' | 'COUPON' | 'POINTS';
}

/** Item data that doesn't depend on user, time or place. */
export interface StaticItem {
  /** Id of the item in its shop. */
  id: number;
  /** "FROZEN" items are hidden. */
  itemStatus?: 'CREATED' | 'FROZEN';
  statusDict?: 'ON_SHELF' | 'OFF_SHELF';
  isDistributionItem?: boolean;
  distributionReward?: number;
  distributionRewardType?: DistributeReward['rewardType'];
  /** Reward per type of distributor. */
  distributeRewardInfo?: Record<string, DistributeReward>;
  /** HTML. `wapDetail` is preferred. */
  itemDetail?: { pcDetail?: { detail?: string }[]; wapDetail?: { detail?: string }[] };
  shopSkuList?: ShopSku[];
  /** Items of the same series, including this one. */
  recommendGroupTO?: { recommendGroupDetailList?: SeriesItem[] };
  shopRenderTO?: ShopRecord;
  itemRenderTO?: ItemFacts;
}

export interface SeriesItem {
  shopId: number;
  shopItemId: number;
  icon?: string;
  alias?: string;
  itemName?: string;
}

export interface ItemFacts {
  id: number;
  itemName?: string;
  advertise?: string;
  mainImage?: string;
  mainImageAttachment?: PictureFiles;
  videoUrl?: string;
  categoryId?: number;
  merchantId?: number;
  itemType?: 'COMMON' | 'VIRTUAL' | 'SERVICE' | 'GIFT';
  businessType?: BusinessType;
  businessSubType?: string;
  /** "COUPON_EXCHANGE" for items paid with a coupon. */
  saleType?: string;
  skuAttributes?: SkuAttributeGroup[];
  commerceType?: CommerceType;
  /** Only for services: valid for some days after the purchase, or between two dates. */
  serviceTimeTypeDict?: 'CUSTOM' | 'TIME_RANGE';
  serviceExpireDate?: number;
  serviceValidityStartAt?: number;
  serviceValidityExpireAt?: number;
  productOrigin?: string;
  /** Who pays the import duty. */
  taxRateBearer?: 'BUYER' | 'SELLER';
  /** The group "BASIC" comes first. */
  otherAttributes?: { group?: string; otherAttributes?: SkuAttribute[] }[];
  isFree?: boolean;
  shipAmt?: number;
}

/** A promotion of a SKU. Times are timestamps. */
export interface HitPromotion {
  id: number;
  playType?: PromotionType;
  playTags?: string;
  playDescription?: string;
  playStartTime?: number;
  playEndTime?: number;
  /** Price during the promotion. */
  payAmount?: number;
  discount?: ById;
  /** JSON of `PromotionSettings`. */
  playConfig?: string;
}

/** Settings of a promotion. Which ones are set depends on its type. */
export interface PromotionSettings {
  /** Type of the promotion in orders, if it differs from `playType`. */
  code?: string;
  name?: string;
  /** "SHOP" for one shop, "PLATFORM" for the whole mall. */
  group?: 'SHOP' | 'PLATFORM';
  benefitId?: number;
  /** Start of the announcement on the item page. */
  preHeatingStartTime?: number;
  /** Until the start, the item is sold at its normal price. */
  limitPreHeat?: boolean;
  /** Buyers can join the groups of strangers. */
  isPasserbyGroup?: boolean;
  preSellPayTypeDict?: 'FULL_PAYMENT' | 'DEPOSIT_PAYMENT';
  preSellProductList?: { skuId: Id; preSellDeposit?: { value?: number } }[];
  balancePaymentStartTime?: number;
  balancePaymentEndTime?: number;
  deliveryTimeTypeDict?: 'RELATIVE_TIME' | 'ABSOLUTE_TIME';
  /** Days after the payment. */
  deliveryDay?: number;
  deliveryTime?: number;
}

export interface PurchaseAvailability {
  /** How the purchase limit per buyer is counted, or "NOT_LIMITED". */
  limitPurchaseType?: string;
  limitPurchaseValue?: number;
  /** "NOT_LIMITED", "QUANTITY", or a minimum in steps. */
  initPurchaseType?: string;
  initPurchaseValue?: number;
}

/** Current price and stock of a SKU for this buyer and delivery region. */
export interface CurrentSku {
  /** SKU id. */
  id: number;
  image?: string;
  attributes?: SkuAttribute[];
  salePrc?: number;
  memberPrc?: number;
  /** Part to pay in money in addition to points. */
  cashPrc?: number;
  priceType?: ShopSku['priceType'];
  /** Available quantity for this delivery region. 0 if sold out. */
  purchaseLimit?: number;
  /** Same, at the price of the promotion. */
  campaignPurchaseLimit?: number;
  /** Current time for promotions. */
  currentTime?: number;
  hitPromotions?: HitPromotion[];
  /** The promotion that determines the price. */
  matchedBenefit?: { benefitCampaignLink?: { playType?: PromotionType } };
  taxRateFee?: number;
  purchaseAvailabilityTO?: PurchaseAvailability;
  isFree?: boolean;
  shipAmt?: number;
  shopRenderTO?: ShopRecord;
}

/** SKU of a random flight product, with its route. */
export interface AirRouteSku {
  skuId: number;
  originatingPlaceCityDO3Code: string;
  originatingPlace: string;
  destinationCityDO3Code: string;
  destination: string;
}

/** A product whose flight is drawn or chosen later. */
export interface RandomItem {
  type?: 'ORIGINATING_PLACES' | 'AIR_ROUTE';
  itemDetailForApp?: AirRouteSku[];
  pushAttribute?: { isWish?: boolean };
}

/** A gift of a campaign, or an item at a special price. */
export interface CampaignSku extends ShopSku {
  skuId: number;
  businessDiscountPrc?: number;
  /** 0 if none are left. */
  restQuantity?: number;
  limitQty?: number;
  joinLimit?: number;
}
