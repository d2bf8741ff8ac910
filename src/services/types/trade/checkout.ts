import type { InvoiceTitle } from '../basic';
import type { BusinessType, DeliveryMethod, PromotionType } from '../codes';
import type { MemberCoupon } from '../coupon';
import type { ShopRecord, ShopSku } from '../item-detail';
import type { Id } from '../query';
import type { MemberContact, MemberPassenger } from '../traveller';
import type { MatchedCampaign } from './campaigns';

/** Reference to an object elsewhere in the response. The path starts after the first six characters. */
export interface Reference {
  $ref: string;
}

/** Coupon choices for a purchase. Without any, the back end picks the best coupons. */
export interface CouponChoices {
  chosenPlatformCoupon?: { couponId?: Id }[] | null;
  noUsePlatformCoupon?: boolean;
  /** Available coupons at the time when the user chose none. */
  availablePlatformCouponIdList?: Id[];
  chosenShopCouponList?: ShopCouponChoice[];
}

export interface ShopCouponChoice {
  shop?: { id?: Id };
  noUseShopCoupon?: boolean;
  chosenBenefit?: { couponId?: Id } | null;
  availableShopCouponIdList?: Id[];
}

/** A gift card used for the order. */
export interface BenefitParam {
  activityId?: Id;
  /** Another name for `activityId`. */
  campaignId?: Id;
  benefitId?: Id;
  shopId?: Id;
  benefitType: 'SHOPPING_CARD' | 'MEMBER_POINTS';
}

export interface TradeSource {
  channel?: { channelCode?: string };
  touchPoint?: { touchPointCode?: string };
}

/** Common fields of all requests about a purchase. */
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
  /** A saved address, or only a delivery region. */
  selectedAddress?: { id?: Id; districtList?: object[] } | null;
  /** One of `ORDER_DELIVERY_METHOD`. */
  fulfillmentType?: DeliveryMethod;
  enablePointDeduction?: boolean;
  /** `hashKey` of the chosen delivery time, per shop. */
  shopExpectedDeliveryTime?: Record<string, string | undefined> | null;
  preSellPayTypeDict?: string;
  activityTag?: string;
  /** True starts a group, or joins the one in `groupPurchasingId`. False buys without a group. */
  isGroupPurchasing?: boolean;
  groupPurchasingId?: Id | null;
  /** What the user changed last. */
  extraParam?: { currentPromotionType?: string };
  /** Only for products with named passengers. */
  selectedPassengers?: MemberPassenger[];
  selectedContact?: MemberContact;
  enableWish?: boolean;
  /** Payment code of a partner. */
  jdCardCode?: string;
}

/** Renders the balance payment of a pre-sale. */
export interface BalanceRenderRequest extends PurchaseBasics {
  /** Id of the trade contract. */
  id: Id;
  enablePointDeduction?: boolean;
}

export interface OrderLineRequest {
  shopSkuId: Id;
  tradeQty: number;
  orderedQty?: number;
  /** "GIFT" and "EXCHANGE" lines belong to the chosen campaign. */
  businessType?: string | null;
  cartLineId?: Id;
  /** Promotion of this item alone. */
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

/** Preview of an order. Shared objects are references, so parse it with `refJson`. */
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
  /** Passengers used for the calculation. */
  selectedPassengers?: MemberPassenger[];
  /** Contains the campaigns of the order. */
  orderList?: {
    activityOrderList?: { orderLineGroups?: { orderLineList?: { campaignSubType?: PromotionType }[] }[] }[];
  }[];
}

export interface CanBuy {
  canBuy?: boolean;
  reason?: string;
  /** "0" goes back, "90" opens the orders. With "1" another address may help. */
  operation?: '0' | '1' | '90';
}

/** Visible sections of the order confirmation. */
export interface PurchaseParts {
  addressInfoIsVisible?: boolean;
  reservedPhoneNumberVisible?: boolean;
  pickupTimeVisible?: boolean;
  deliveryTimeVisible?: boolean;
  buyerNoteIsVisible?: boolean;
  shippingFeeIsVisible?: boolean;
  /** Shop discounts, mall discounts and mall coupons. */
  shopActivityFeeIsVisible?: boolean;
  platformActivityFeeIsVisible?: boolean;
  couponInfoIsVisible?: boolean;
  memberPointsIsVisible?: boolean;
  shoppingCardInfoVisible?: boolean;
  canShowBalanceTime?: boolean;
  shipTimeVisible?: boolean;
}

export interface CouponEntry extends MemberCoupon {
  /** The coupon is used. */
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
  /** Changes with each response. */
  id: number;
  tradeSource?: TradeSource;
  /** ID document for an imported order. */
  certificateId?: number;
  /** Available delivery methods. */
  bizArea?: DeliveryMethod[];
  selectedAddress?: PurchaseAddress;
  /** Maximum number of points. */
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
  /** Article with the terms of a flight product. */
  articleId?: Id;
}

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
  /** Before discounts of the mall. */
  orderTotalAmt?: number;
  needPayAmt?: number;
  actualNeedPayPoints?: number;
  /** Only the first entry is used. */
  shopScheduleTimeList?: { arriveTimeList?: DeliverySlot[] }[];
  immediateDeliveryTime?: DeliverySlot;
  availableShopCouponList?: CouponEntry[];
  disableShopCouponList?: CouponEntry[];
  renderTradeOrderLineRspVOList?: RenderedLine[];
  shopBenefitGroupList?: BenefitGroup[];
}

export interface DeliverySlot {
  hashKey: string;
  /** "yyyy-MM-dd", or a timestamp of the start of the day. */
  day: number | string;
  startTime?: string;
  endTime?: string;
  /** False if fully booked. */
  enable?: boolean;
}

/** Lines of a shop's campaign, listed by `uniqueKey`. */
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
  itemBusinessType?: BusinessType;
  tradeQty?: number;
  tradeOrderLinePrice?: {
    displayUnitAmt?: number | Reference;
    /** Price of the whole line. */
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

/** Times are timestamps. */
export interface PreSaleInfo {
  preSaleEventType?: 'DEPOSIT_PAYMENT' | 'FULL_PAYMENT';
  preSaleAmount?: number;
  balanceSaleAmount?: number;
  balancePaymentStartTime?: number;
  balancePaymentEndTime?: number;
  /** Within a number of days, or on a date. */
  deliveryTimeType?: 'RELATIVE_TIME' | 'ABSOLUTE_TIME';
  relativeDay?: number;
  absoluteTime?: number;
}

/** A gift card at checkout. */
export interface GiftCardEntry extends Partial<GiftCard> {
  benefitId: number;
  /** Overrides the other fields. */
  benefitUsageInfo?: Partial<GiftCard>;
}

export interface GiftCardActivity {
  id: number;
  shopId?: number;
  /** Timestamp. */
  startAt?: number;
  expiredAt?: number;
  /** The card is used for this order. */
  checked?: boolean;
  /** Where it can be used. */
  extra?: { useRemark?: string };
}

export interface GiftCard {
  id: number;
  /** Card number. */
  resourceId?: string;
  /** `discount` is the original value. */
  display?: { details?: { discount?: number } };
  /** Remaining amount. */
  available?: number;
  currentUse?: number;
  activity?: GiftCardActivity;
}

export interface CreateRequest extends PurchaseBasics {
  /** Id of the previewed contract. */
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
  /** Only for a pre-sale: number to notify when the balance is due. */
  preSale?: { mobile?: string };
  /** MD5 hash. */
  pointPassword?: string;
}

export interface OrderCreateResult {
  /** Id of the trade contract. */
  id?: number;
  /** Needed for the payment. */
  payUniqueKey?: number;
  /** Nothing is left to pay. */
  isFreeTrade?: boolean;
  buyCanBuyTO?: CanBuy;
  tradeOrderIdList?: number[];
  paymentOrderId?: number;
}
