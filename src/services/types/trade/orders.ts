import type { InvoiceTitle } from '../basic';
import type { BusinessType, DeliveryMethod, PromotionType, ShopType } from '../codes';
import type { OrderComment } from '../content';
import type { ShopRecord, ShopSku } from '../item-detail';
import type { Id, PictureFiles } from '../query';
import type { MemberContact, MemberPassenger } from '../traveller';
import type { PreSaleInfo } from './checkout';

export interface ByOrderId {
  tradeOrderId: Id;
}

export interface ByContractId {
  tradeContractId: Id;
}

/** An action that is available for an order, a line or a package. */
export interface Operation {
  operation: string;
}

/** Amounts are in yuan, times are timestamps. */
export interface TradeOrderLine {
  id: number;
  tradeOrderLineCode?: string;
  status?: string;
  /** "GIFT" and "EXCHANGE" lines belong to a campaign. Otherwise the type of the item. */
  businessType?: BusinessType | 'GIFT' | 'EXCHANGE';
  /** Used if the SKU has no type. */
  itemBusinessType?: BusinessType;
  shopSku?: ShopSku;
  tradeQty?: number;
  /** Actual weight of an item sold by weight. */
  deliveredQty?: number;
  priceInfo?: { displayUnitAmt?: number; needPaySkuAmt?: number; pointUnitAmt?: number };
  campaignSubType?: PromotionType;
  preSaleEventType?: PreSaleInfo['preSaleEventType'];
  shopType?: ShopType;
  /** "GROUP_CHILD" lines belong to the line before them. */
  groupType?: 'GROUP_MAIN' | 'GROUP_CHILD';
  /** Possible requests, with their maximum quantities after and before shipping. */
  availableReverseTypes?: string[];
  canReverseQty?: number;
  canCancelQty?: number;
  reverseStatus?: 'PROCESSING' | 'DONE';
  operationList?: Operation[];
  tradeOrderLineCoupon?: OrderLineCoupon[];
}

/** Code for a purchased service or voucher. */
export interface OrderLineCoupon {
  id: number;
  couponCode?: string;
  isUsed?: boolean;
  useTime?: number;
  expirationTime?: number;
}

/** Status of an order. The texts are in `components/order/order-states.ts`. */
export type OrderStatus =
  | 'PENDING_PAY'
  | 'PAY_PENDING'
  | 'PENDING_DEPOSIT'
  | 'PENDING_BALANCE'
  | 'GROUPING'
  | 'GROUP_EXPIRED'
  | 'UN_DELIVERY'
  | 'PENDING_RECEIVE_ORDER'
  | 'PENDING_PICK'
  | 'PICKING'
  | 'PENDING_CARRIER_ACCEPT'
  | 'PENDING_CARRIER_PICK'
  | 'PENDING_DELIVER'
  | 'WAIT_CUSTOMS_CLEARANCE'
  | 'CUSTOMS_CLEARANCE'
  | 'CUSTOMS_CLEARANCE_SUCCESS'
  | 'CUSTOMS_CLEARANCE_FAILED'
  | 'CARRIER_DELIVERING'
  | 'DELIVERING'
  | 'PARTIAL_DELIVERY'
  | 'UN_RECEIVED'
  | 'PARTIAL_RECEIVED'
  | '403'
  | 'PENDING_USE'
  | 'TO_BE_USED'
  | 'COMPLETE'
  | 'TO_BE_OPENED'
  | 'TO_BE_EXCHANGED'
  | 'EXCHANGE_PAYING'
  | 'EXCHANGE_TICKETING'
  | 'ISSUE_FAILED'
  | 'EXPIRED'
  | 'REVERSING'
  | '506'
  | 'PENDING_REFUND'
  | 'REFUNDING'
  | 'REFUNDING_CHANGE'
  | 'PARTCHANGED'
  | 'TICKET_REFUNDED'
  | 'CANCELED'
  | 'CANCEL_ALL'
  | 'CANCEL_SOME'
  | 'CANCELLED'
  | 'CLOSED'
  | '504'
  | 'PENDING_SELF_DELIVER';

export interface TradeOrder {
  id: number;
  orderCode?: string;
  tradeContractId?: number;
  tradeContractCode?: string;
  /** Id for the payment. For a pre-sale in two stages, of the payment that is due. */
  tradeId?: number;
  /** The contract has other orders, which are paid together with this one. */
  isInGroup?: boolean;
  /** "DIRECT_SALES_HISTORICAL_ORDER" for orders of the previous sales system. */
  originChannel?: string;
  bizCode?: string;
  tradeType?: string;
  itemBusinessType?: BusinessType;
  itemBusinessSubType?: string;
  itemName?: string;
  displayStatus?: OrderStatus;
  /** "PAID" once the order is paid. */
  payStatus?: string;
  fulfillmentType?: DeliveryMethod;
  operationList?: Operation[];
  availableReverseTypes?: string[];
  /** "EVALUATED" once the buyer has reviewed the order. */
  tradeOrderCommentStatus?: string;
  tradeOrderLineList?: TradeOrderLine[];

  shop?: ShopRecord;
  bondedWarehouse?: string;
  receiveAddress?: {
    receiverName?: string;
    receiverPhone?: string;
    detailAddress?: string;
    postcode?: string;
  };
  /** Formatted time of the pickup or delivery. */
  fulfillmentDate?: string;
  pickupPhone?: string;
  pickUpCode?: string;
  buyerNote?: string;
  invoice?: InvoiceTitle & { invoiceContent?: string };

  skuTotalCount?: number;
  displaySkuAmt?: number;
  taxAmt?: number;
  shippingAmt?: number;
  shippingDiscountAmt?: number;
  platformShippingDiscount?: number;
  shopDiscountAmt?: number;
  shopCouponDiscountAmt?: number;
  platformDiscountAmt?: number;
  platformCouponDiscountAmt?: number;
  /** Paid with gift cards and points. */
  benefitDiscount?: number;
  pointDiscountAmount?: number;
  /** Refunded amount, for example for items out of stock. */
  stockOutRefundAmt?: number;
  needPayAmt?: number;
  paidAmt?: number;
  actualNeedPayPoints?: number;
  extraInfo?: { virtualCoinAmount?: number };

  /** Milliseconds left to pay. */
  payDeadlineMillis?: number;
  paymentRecord?: { payProductCode?: string; gatewaySerialNo?: string }[];
  timeline?: {
    orderedTime?: number;
    depositPaidTime?: number;
    balancePaidTime?: number;
    paidTime?: number;
    fulfilledTime?: number;
  };
  preSaleInfo?: PreSaleInfo;
  /** A balance payment was already started. */
  notFirstTime?: boolean;

  groupPurchasingStatus?: GroupStatus;
  groupPurchasingDetailList?: { groupPurchasingDetailStatus?: 'WORK' | 'CANCEL'; icon?: string }[];
  groupPurchasingAggregationInfo?: { groupId?: number };

  /** Only for services: remaining uses and expiry date. */
  serviceRemainingTimes?: number;
  expirationTime?: number;

  /** Only for flight products: exchange period, and number of exchanges. -1 means unlimited. */
  confirmBeginDate?: number;
  confirmEndDate?: number;
  pushTimes?: number;
  maxPushTimes?: number;
  changeTimes?: number;
  deptName?: string;
  destName?: string;
  /** The ticket order that the product was exchanged for. "TICKETED" is paid. */
  ticketOrderNo?: string;
  ticketOrderItemId?: string;
  ticketOrderStatus?: string;
  /** Passengers that the product was bought for. */
  selectedPassengers?: NamedPassenger[];
  selectedContact?: MemberContact;
  /** Contains the coupon used for the payment if the passenger has no `couponId`. */
  activityList?: { benefitInfoList?: { discountId?: Id }[] }[];
}

export interface NamedPassenger extends MemberPassenger {
  passengerInfo?: { passengerId?: Id };
  /** Coupon used for this passenger. */
  couponId?: Id;
}

export interface OrderCount {
  displayOrderStatus: OrderStatus;
  quantity: number;
}

export interface TradeOrderQuery {
  pageNo: number;
  pageSize: number;
  /** The search text. */
  fuzzyValue?: { value?: string };
  searchStatus?: { value?: string };
  itemBusinessType?: { value?: string };
  /** First and last day, as timestamps. */
  orderedTime?: { rangeValue: { startValue?: number; endValue?: number } };
}

/** An item as it was at the time of the order. */
export interface TradeSnapshot {
  id: number;
  mainImage?: string;
  additionalImage?: PictureFiles;
  itemName?: string;
  attributes?: { attrVal?: string }[];
  priceType?: 'CASH' | 'POINT';
  salePrice?: number;
  /** Part to pay in money in addition to points. */
  cashPrice?: number;
  pointPrice?: number;
  purchaseQty?: number;
  shopLogo?: string;
  shopName?: string;
  /** HTML. */
  wapDetail?: { detail?: string }[];
}

/** A package with its lines. */
export interface FulfillmentPackage {
  id: number;
  shop?: ShopRecord;
  packageStatus?: 'PICKED' | 'DELIVERED' | 'SIGNED';
  operationList?: Operation[];
  packageLineList?: PackageLine[];
  /** Tracking number. */
  serviceCode?: string;
  serviceProvider?: { name?: string };
  /** Only for a return that a courier picks up. */
  pickupStatus?: string;
  logisticsList?: LogisticsTraceEntry[];
}

export interface PackageLine {
  tradeOrderLine?: TradeOrderLine;
  actualExecuteQty?: number;
  logisticsList?: LogisticsTraceEntry[] | null;
}

/** A tracking event of a package. The latest comes first. */
export interface LogisticsTraceEntry {
  context?: string;
  /** Formatted time. */
  ftime?: string;
  signForStatus?: string;
}

export type GroupStatus = 'PROCESS' | 'SUCCESS' | 'EXPIRED' | 'CANCEL';

/** A group purchase. */
export interface GroupRecord {
  id: number;
  promotionId?: number;
  /** Required number of members. */
  groupThreshold?: number;
  joinGroupNum?: number;
  /** Timestamp. */
  groupExpiredAt?: number;
  groupStatus?: GroupStatus;
  groupPersonList?: GroupPerson[];
  /** The SKU, and its price for the group. */
  shopSkuTO?: ShopSku;
  groupPurchasingPrice?: number;
  /** The group succeeds at the end of its time even if it is incomplete. */
  isExpiredAutomaticGroupPurchased?: boolean;
}

export interface GroupPerson {
  id?: number;
  /** User id and order id of the member. */
  ownerId?: number;
  businessId?: number;
  groupPersonIdentity?: 'SPONSOR' | 'JOINER';
  name?: string;
  icon?: string;
}

export interface OrderReview {
  content?: string;
  /** Id of the order line. */
  targetId: Id;
  targetType: 'ORDER_LINE';
  images?: PictureFiles;
  rateDict?: string | number;
  commentator?: { id?: Id };
  commentatorTypeDict?: string;
  /** SKU id. */
  assistTargetId?: Id;
  /** Id of the first review for a follow-up, otherwise -1. */
  topId: Id;
  parentId?: Id;
}

/** A review and the reviewed item. */
export interface ReviewedLine {
  comment?: OrderComment;
  sku?: ShopSku;
  tradeQty?: number;
}
