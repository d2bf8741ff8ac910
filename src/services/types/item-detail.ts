import type { BusinessType, CommerceType, PromotionType } from './codes';
import type { Shop } from './item';
import type { ById, Id, PictureFiles } from './query';

export interface SkuAttribute {
  /** The group: "Colour". */
  attrKey: string;
  attrVal: string;
}

/** What a buyer chooses between, in the order in which it shows. */
export interface SkuAttributeGroup {
  attrKey: string;
  attributes: (SkuAttribute & { image?: string; showImage?: boolean })[];
}

/** One variant of an item in its shop. Amounts are in yuan. */
export interface ShopSku {
  id: number;
  skuName?: string;
  /** One pair for each group of the item. */
  attributes?: SkuAttribute[];
  /** "ENABLED" when it is for sale. */
  skuStatusDict?: 'ENABLED' | 'DISABLED';
  salePrc?: number;
  /** The list price, which shows struck through. */
  originalPrc?: number;
  /** "POINT" is paid in points, and in money where `salePrc` says so. */
  priceType?: 'CASH' | 'POINT';
  pointPrc?: number;
  image?: string;
  /** Every quantity is a multiple of it. A fraction for weighed goods. */
  adjustStep?: number;
  /** The unit of weighed goods: "kg". */
  unitName?: string;
  marketingUnit?: string;
  /** "WEIGH", "SERVICE" and so on. */
  businessType?: BusinessType;
  itemType?: string;
  /** It stands for others that come together. */
  isGroup?: boolean;
  /** Of a flight product: which of its kind it is. */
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

/** A shop as the item's page and its orders know it. */
export interface ShopRecord extends Omit<Shop, 'id' | 'address'> {
  id: number;
  shopName?: string;
  /** "CROSS-BORDER" for goods from abroad. */
  tradeType?: string;
  address?: { fullAddress?: string; detailAddress?: string };
}

export interface DistributeReward {
  /** In yuan, or a number of points. */
  reward?: number;
  rewardType?: 'CASH' | 'COUPON' | 'POINTS';
}

/** What doesn't depend on who asks, where and when. */
export interface StaticItem {
  /** Of the item in its shop. */
  id: number;
  /** "FROZEN" items don't show. */
  itemStatus?: 'CREATED' | 'FROZEN';
  statusDict?: 'ON_SHELF' | 'OFF_SHELF';
  isDistributionItem?: boolean;
  distributionReward?: number;
  distributionRewardType?: DistributeReward['rewardType'];
  /** By the kind of distributor. */
  distributeRewardInfo?: Record<string, DistributeReward>;
  /** HTML. The one for phones wins. */
  itemDetail?: { pcDetail?: { detail?: string }[]; wapDetail?: { detail?: string }[] };
  shopSkuList?: ShopSku[];
  /** Items of the same series, this one among them. */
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
  /** "COUPON_EXCHANGE" for what is paid with a coupon. */
  saleType?: string;
  skuAttributes?: SkuAttributeGroup[];
  commerceType?: CommerceType;
  /** Of a service: so many days after it was bought, or between two dates. */
  serviceTimeTypeDict?: 'CUSTOM' | 'TIME_RANGE';
  serviceExpireDate?: number;
  serviceValidityStartAt?: number;
  serviceValidityExpireAt?: number;
  productOrigin?: string;
  /** Who pays the import tax. */
  taxRateBearer?: 'BUYER' | 'SELLER';
  /** The group "BASIC" comes first. */
  otherAttributes?: { group?: string; otherAttributes?: SkuAttribute[] }[];
  isFree?: boolean;
  shipAmt?: number;
}

/** A promotion that a variant takes part in. Times are in milliseconds. */
export interface HitPromotion {
  id: number;
  playType?: PromotionType;
  playTags?: string;
  playDescription?: string;
  playStartTime?: number;
  playEndTime?: number;
  /** The price during the promotion. */
  payAmount?: number;
  discount?: ById;
  /** JSON text: `PromotionSettings`. */
  playConfig?: string;
}

/** The settings of a promotion, as far as its kind has them. */
export interface PromotionSettings {
  /** What orders name it by, where that isn't its play type. */
  code?: string;
  name?: string;
  /** "SHOP", or else of the whole mall. */
  group?: 'SHOP' | 'PLATFORM';
  benefitId?: number;
  /** When the item's page begins to announce it. */
  preHeatingStartTime?: number;
  /** Until the start it sells at its ordinary price. */
  limitPreHeat?: boolean;
  /** Buyers may join a group that strangers opened. */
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
  /** "NOT_LIMITED", or how the most of one buyer is counted. */
  limitPurchaseType?: string;
  limitPurchaseValue?: number;
  /** "NOT_LIMITED", "QUANTITY", or counted in steps. */
  initPurchaseType?: string;
  initPurchaseValue?: number;
}

/** What a variant costs this buyer now, at the place of delivery. */
export interface SkuNow {
  /** The variant's. */
  id: number;
  image?: string;
  attributes?: SkuAttribute[];
  salePrc?: number;
  memberPrc?: number;
  /** What is paid in money beside the points. */
  cashPrc?: number;
  priceType?: ShopSku['priceType'];
  /** How many there are for this place of delivery. 0 when it is sold out. */
  purchaseLimit?: number;
  /** The same at the price of the promotion. */
  campaignPurchaseLimit?: number;
  /** The clock of the promotions. */
  currentTime?: number;
  hitPromotions?: HitPromotion[];
  /** The promotion that sets its price now. */
  matchedBenefit?: { benefitCampaignLink?: { playType?: PromotionType } };
  taxRateFee?: number;
  purchaseAvailabilityTO?: PurchaseAvailability;
  isFree?: boolean;
  shipAmt?: number;
  shopRenderTO?: ShopRecord;
}

/** A variant of a random flight: the route that it sells. */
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

/** A gift of a campaign, or what it sells at a special price. */
export interface CampaignSku extends ShopSku {
  skuId: number;
  businessDiscountPrc?: number;
  /** 0 when it is gone. */
  restQuantity?: number;
  limitQty?: number;
  joinLimit?: number;
}
