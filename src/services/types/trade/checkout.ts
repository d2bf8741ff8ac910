import type { InvoiceTitle } from '../basic';
import type { BusinessType, DeliveryMethod, PromotionType } from '../codes';
import type { MemberCoupon } from '../coupon';
import type { ShopRecord, ShopSku } from '../item-detail';
import type { Id } from '../query';
import type { MemberContact, MemberPassenger } from '../traveller';
import type { MatchedCampaign } from './campaigns';

/** Something that is written out elsewhere in the same answer: the path follows the first six characters. */
export interface Reference {
  $ref: string;
}

/** The coupons of a purchase. Without a choice the back end takes the best ones. */
export interface CouponChoices {
  chosenPlatformCoupon?: { couponId?: Id }[] | null;
  noUsePlatformCoupon?: boolean;
  /** What there was to choose from when none was wanted. */
  availablePlatformCouponIdList?: Id[];
  chosenShopCouponList?: ShopCouponChoice[];
}

export interface ShopCouponChoice {
  shop?: { id?: Id };
  noUseShopCoupon?: boolean;
  chosenBenefit?: { couponId?: Id } | null;
  availableShopCouponIdList?: Id[];
}

/** A gift card that pays for a part of the order. */
export interface BenefitParam {
  activityId?: Id;
  /** The same by another name. */
  campaignId?: Id;
  benefitId?: Id;
  shopId?: Id;
  benefitType: 'SHOPPING_CARD' | 'MEMBER_POINTS';
}

export interface TradeSource {
  channel?: { channelCode?: string };
  touchPoint?: { touchPointCode?: string };
}

/** What every question about a purchase says. */
interface PurchaseBasics extends CouponChoices {
  orderSource?: string;
  /** One of `TRADE_TYPE`. */
  tradeType?: string;
  tradeSource?: TradeSource;
  usedPointNum?: number | null;
  benefitParams?: BenefitParam[];
  buyerSelectedInvoiceList?: { shop?: { id?: Id }; invoice?: InvoiceTitle }[];
}

export interface RenderRequest extends PurchaseBasics {
  renderTradeOrderLineReqVO?: OrderLineRequest[];
  /** Of the buyer's book, or where a page has shown that it would go. */
  selectedAddress?: { id?: Id; districtList?: object[] } | null;
  /** One of `ORDER_DELIVERY_METHOD`. */
  fulfillmentType?: DeliveryMethod;
  enablePointDeduction?: boolean;
  /** By shop, the `hashKey` of the chosen time. */
  shopExpectedDeliveryTime?: Record<string, string | undefined> | null;
  preSellPayTypeDict?: string;
  activityTag?: string;
  /** Opens a group, or joins the one with this id. False buys alone. */
  isGroupPurchasing?: boolean;
  groupPurchasingId?: Id | null;
  /** What the buyer has just changed. */
  extraParam?: { currentPromotionType?: string };
  /** Of what is bought for named passengers. */
  selectedPassengers?: MemberPassenger[];
  selectedContact?: MemberContact;
  enableWish?: boolean;
  /** A code of a partner that pays for it. */
  jdCardCode?: string;
}

/** The balance of a pre-sale. */
export interface BalanceRenderRequest extends PurchaseBasics {
  /** The trade contract. */
  id: Id;
  enablePointDeduction?: boolean;
}

export interface OrderLineRequest {
  shopSkuId: Id;
  tradeQty: number;
  orderedQty?: number;
  /** "GIFT" and "EXCHANGE" come from the campaign that was chosen. */
  businessType?: string | null;
  cartLineId?: Id;
  /** The item's own promotion. */
  campaignId?: Id;
  piscesBenefitId?: Id;
  noUseShopCampaigns?: boolean;
  noUsePlatformCampaigns?: boolean;
  chosenShopBenefit?: { linkId?: Id };
  chosenPlatformBenefit?: { linkId?: Id };
  giftSendType?: string;
  bundledCode?: string;
  distributeRewardMode?: string;
  distributorId?: Id;
}

/** A purchase before it is ordered. Objects that it needs twice come as references: read it with `refJson`. */
export interface PreOrderRender {
  renderTradeContractRspVO?: RenderedContract;
  visibleTO?: PurchaseParts;
  visibleInfo?: { shoppingCardInfoVisible?: boolean };
  priceInfo?: { benefitDiscountFee?: number };
  benefitInfo?: {
    availableList?: GiftCardEntry[];
    unavailableList?: GiftCardEntry[];
    totalUsedCount?: number;
  };
  buyCanBuyTO?: CanBuy;
  preSale?: { mobile?: string };
  /** Whom the answer counts with. */
  selectedPassengers?: MemberPassenger[];
  /** Names the campaigns of the order. */
  orderList?: {
    activityOrderList?: { orderLineGroups?: { orderLineList?: { campaignSubType?: PromotionType }[] }[] }[];
  }[];
}

export interface CanBuy {
  canBuy?: boolean;
  reason?: string;
  /** "0" leads back, "90" to the orders. With "1" another address may help. */
  operation?: '0' | '1' | '90';
}

/** Which parts of the page this purchase has. */
export interface PurchaseParts {
  addressInfoIsVisible?: boolean;
  reservedPhoneNumberVisible?: boolean;
  pickupTimeVisible?: boolean;
  deliveryTimeVisible?: boolean;
  buyerNoteIsVisible?: boolean;
  shippingFeeIsVisible?: boolean;
  /** The coupons of shops, the discounts and the coupons of the whole mall. */
  shopActivityFeeIsVisible?: boolean;
  platformActivityFeeIsVisible?: boolean;
  couponInfoIsVisible?: boolean;
  memberPointsIsVisible?: boolean;
  shoppingCardInfoVisible?: boolean;
  canShowBalanceTime?: boolean;
  shipTimeVisible?: boolean;
}

export interface CouponEntry extends MemberCoupon {
  /** The coupon is applied. */
  checked?: boolean;
}

export interface PurchaseAddress {
  id?: number;
  receiverName?: string;
  receiverPhone?: string;
  districtList?: { districtName?: string; districtLevel?: number }[];
  poiName?: string;
  detailAddress?: string;
}

export interface RenderedContract {
  /** A new one with each answer. */
  id: number;
  tradeSource?: TradeSource;
  /** The certification that an order from abroad needs. */
  certificateId?: number;
  /** The ways of delivery that it allows. */
  bizArea?: DeliveryMethod[];
  selectedAddress?: PurchaseAddress;
  /** The most points that can be used. */
  canUsePoints?: number[];
  usedPointNum?: number;
  availablePlatformCouponList?: CouponEntry[];
  disablePlatformCouponList?: CouponEntry[];
  renderTradeOrderTOList?: RenderedOrder[];
  skuTotalCount?: number;
  /** Amounts are in yuan. */
  skuAmt?: number;
  shippingAmtExcludeShopDiscount?: number;
  shippingDiscountAmt?: number;
  platformDiscountAmt?: number;
  platformCouponDiscountAmt?: number;
  pointDiscountTotalAmt?: number;
  needPayAmt?: number;
  actualNeedPayPoints?: number;
  /** The terms of a flight product. */
  articleId?: Id;
}

/** What one shop sells. */
export interface RenderedOrder {
  shop?: ShopRecord;
  shopId?: number;
  shopName?: string;
  sellerId?: number;
  tradeQty?: number;
  skuTotalCount?: number;
  shopDiscountAmt?: number;
  shopCouponDiscountAmt?: number;
  taxAmt?: number;
  shippingAmt?: number;
  shippingDiscountAmt?: number;
  /** Before what the whole mall takes off. */
  orderTotalAmt?: number;
  needPayAmt?: number;
  actualNeedPayPoints?: number;
  /** Only the first entry counts. */
  shopScheduleTimeList?: { arriveTimeList?: DeliverySlot[] }[];
  immediateDeliveryTime?: DeliverySlot;
  availableShopCouponList?: CouponEntry[];
  disableShopCouponList?: CouponEntry[];
  renderTradeOrderLineRspVOList?: RenderedLine[];
  shopBenefitGroupList?: BenefitGroup[];
}

export interface DeliverySlot {
  hashKey: string;
  /** "yyyy-MM-dd", or the moment at which that day begins. */
  day: number | string;
  startTime?: string;
  endTime?: string;
  /** False when it is fully booked. */
  enable?: boolean;
}

/** The lines of a shop's campaign, by their `uniqueKey`. */
export interface BenefitGroup {
  matchedShopBenefit?: MatchedCampaign | Reference;
  tradeOrderLineSet?: (number | string)[];
  giftTradeOrderLineSet?: (number | string)[];
  giftSelectedQty?: number;
}

export interface RenderedLine {
  uniqueKey: number | string;
  shopSkuId?: number;
  shopSku?: ShopSku;
  /** What kind of goods it is. */
  itemBusinessType?: BusinessType;
  tradeQty?: number;
  tradeOrderLinePrice?: {
    displayUnitAmt?: number | Reference;
    /** Of the whole line. */
    displaySkuAmt?: number;
    taxAmt?: number;
    pointUnitAmt?: number;
  };
  /** One of `CAMPAIGN_SUB_TYPE`. */
  campaignSubType?: PromotionType;
  promotionTag?: 'GIFT' | 'EXCHANGE';
  tradeOrderLineBusinessType?: 'NORMAL' | 'GIFT' | 'EXCHANGE';
  matchedPlatformBenefitList?: (MatchedCampaign | Reference)[];
  isPaidMemberPrice?: boolean;
  preSaleInfoTO?: PreSaleInfo;
}

/** Times are in milliseconds. */
export interface PreSaleInfo {
  preSaleEventType?: 'DEPOSIT_PAYMENT' | 'FULL_PAYMENT';
  preSaleAmount?: number;
  balanceSaleAmount?: number;
  balancePaymentStartTime?: number;
  balancePaymentEndTime?: number;
  /** Within so many days, or at a date. */
  deliveryTimeType?: 'RELATIVE_TIME' | 'ABSOLUTE_TIME';
  relativeDay?: number;
  absoluteTime?: number;
}

/** A gift card as a purchase sees it. */
export interface GiftCardEntry extends Partial<GiftCard> {
  benefitId: number;
  /** Wins over the entry's own fields. */
  benefitUsageInfo?: Partial<GiftCard>;
}

export interface GiftCardActivity {
  id: number;
  shopId?: number;
  /** Milliseconds. */
  startAt?: number;
  expiredAt?: number;
  /** It pays for this purchase. */
  checked?: boolean;
  /** Where it can be used. */
  extra?: { useRemark?: string };
}

export interface GiftCard {
  id: number;
  /** The number on the card. */
  resourceId?: string;
  /** `discount` is what it was worth. */
  display?: { details?: { discount?: number } };
  /** What is left of it. */
  available?: number;
  currentUse?: number;
  activity?: GiftCardActivity;
}

export interface CreateRequest extends PurchaseBasics {
  /** The contract that was rendered. */
  id: Id;
  tradeOrderReqList?: {
    remark?: string;
    sellerId?: Id;
    shopId?: Id;
    fulfillmentType?: DeliveryMethod;
    tradeOrderLineReqList?: { shopSkuId?: Id; sellerId?: Id; tradeQty?: number }[];
  }[];
  selectedAddress?: { id?: Id } | null;
  pickupPhone?: string | null;
  /** Of a pre-sale: who is told when the balance can be paid. */
  preSale?: { mobile?: string };
  /** The MD5 digest. */
  pointPassword?: string;
}

export interface OrderCreateResult {
  /** The trade contract. */
  id?: number;
  /** What the payment runs under. */
  payUniqueKey?: number;
  /** Nothing is left to pay. */
  isFreeTrade?: boolean;
  buyCanBuyTO?: CanBuy;
  tradeOrderIdList?: number[];
  paymentOrderId?: number;
}
