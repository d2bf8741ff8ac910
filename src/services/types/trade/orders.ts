import type { InvoiceTitle } from '../basic';
import type { BusinessType, DeliveryMethod, PromotionType, ShopType } from '../codes';
import type { OrderComment } from '../content';
import type { ShopRecord, ShopSku } from '../item-detail';
import type { Id, PictureFiles } from '../query';
import type { MemberContact, MemberPassenger } from '../traveller';
import type { PreSaleInfo } from './checkout';

export interface OfOrder {
  tradeOrderId: Id;
}

export interface OfContract {
  tradeContractId: Id;
}

/** What the buyer can do with an order, a line or a package. */
export interface Operation {
  operation: string;
}

/** Amounts are in yuan, times in milliseconds. */
export interface TradeOrderLine {
  id: number;
  tradeOrderLineCode?: string;
  status?: string;
  /** "GIFT" and "EXCHANGE" come with others. Else what kind of goods it is. */
  businessType?: BusinessType | 'GIFT' | 'EXCHANGE';
  /** The same where its sku doesn't say. */
  itemBusinessType?: BusinessType;
  shopSku?: ShopSku;
  tradeQty?: number;
  /** Of weighed goods: what was put into the bag. */
  deliveredQty?: number;
  priceInfo?: { displayUnitAmt?: number; needPaySkuAmt?: number; pointUnitAmt?: number };
  campaignSubType?: PromotionType;
  preSaleEventType?: PreSaleInfo['preSaleEventType'];
  shopType?: ShopType;
  /** The line belongs to the one before it. */
  groupType?: 'GROUP_MAIN' | 'GROUP_CHILD';
  /** What the buyer can still apply for, with how much of it: once it is sent, and before. */
  availableReverseTypes?: string[];
  canReverseQty?: number;
  canCancelQty?: number;
  reverseStatus?: 'PROCESSING' | 'DONE';
  operationList?: Operation[];
  tradeOrderLineCoupon?: OrderLineCoupon[];
}

/** A code that stands for something bought. */
export interface OrderLineCoupon {
  id: number;
  couponCode?: string;
  isUsed?: boolean;
  useTime?: number;
  expirationTime?: number;
}

/** How far an order is. `components/order/order-states.ts` says what each is to its buyer. */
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
  /** What its payment runs under: of a pre-sale in two stages the one that is due. */
  tradeId?: number;
  /** Its contract has other orders, which are paid together with it. */
  isInGroup?: boolean;
  /** "DIRECT_SALES_HISTORICAL_ORDER" comes from the sales system before this one. */
  originChannel?: string;
  bizCode?: string;
  tradeType?: string;
  itemBusinessType?: BusinessType;
  itemBusinessSubType?: string;
  itemName?: string;
  displayStatus?: OrderStatus;
  payStatus?: 'PAID' | 'UNPAID';
  fulfillmentType?: DeliveryMethod;
  operationList?: Operation[];
  availableReverseTypes?: string[];
  /** "EVALUATED" once its buyer has reviewed it. */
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
  /** When goods are picked up, or brought, as a text. */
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
  /** What gift cards and points have paid. */
  benefitDiscount?: number;
  pointDiscountAmount?: number;
  /** The money that came back, as for goods that were out of stock. */
  stockOutRefundAmt?: number;
  needPayAmt?: number;
  paidAmt?: number;
  actualNeedPayPoints?: number;
  extraInfo?: { virtualCoinAmount?: number };

  /** The time left to pay. */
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
  /** The payment of the balance was started before. */
  notFirstTime?: boolean;

  groupPurchasingStatus?: GroupStatus;
  groupPurchasingDetailList?: { groupPurchasingDetailStatus?: 'WORK' | 'CANCEL'; icon?: string }[];
  groupPurchasingAggregationInfo?: { groupId?: number };

  /** Of a service: how often it can still be used, and until when. */
  serviceRemainingTimes?: number;
  expirationTime?: number;

  /** Of a flight product: when it can be exchanged, and how often. -1 is without a limit. */
  confirmBeginDate?: number;
  confirmEndDate?: number;
  pushTimes?: number;
  maxPushTimes?: number;
  changeTimes?: number;
  deptName?: string;
  destName?: string;
  /** The ticket that it was exchanged for. "TICKETED" is paid. */
  ticketOrderNo?: string;
  ticketOrderItemId?: string;
  ticketOrderStatus?: string;
  /** For whom it was bought. */
  selectedPassengers?: NamedPassenger[];
  selectedContact?: MemberContact;
  /** Holds the coupon that paid, where its passenger doesn't name one. */
  activityList?: { benefitInfoList?: { discountId?: Id }[] }[];
}

export interface NamedPassenger extends MemberPassenger {
  passengerInfo?: { passengerId?: Id };
  /** What was used for this passenger. */
  couponId?: Id;
}

/** How many orders are in one state. */
export interface OrderCount {
  displayOrderStatus: OrderStatus;
  quantity: number;
}

export interface TradeOrderQuery {
  pageNo: number;
  pageSize: number;
  /** The search word. */
  fuzzyValue?: { value?: string };
  searchStatus?: { value?: string };
  itemBusinessType?: { value?: string };
  /** The first and the last day, in milliseconds. */
  orderedTime?: { rangeValue: { startValue?: number; endValue?: number } };
}

/** An item as it was when it was ordered. */
export interface TradeSnapshot {
  id: number;
  mainImage?: string;
  additionalImage?: PictureFiles;
  itemName?: string;
  attributes?: { attrVal?: string }[];
  priceType?: 'CASH' | 'POINT';
  salePrice?: number;
  /** What is paid beside the points. */
  cashPrice?: number;
  pointPrice?: number;
  purchaseQty?: number;
  shopLogo?: string;
  shopName?: string;
  /** HTML. */
  wapDetail?: { detail?: string }[];
}

/** Goods that travel together. */
export interface FulfillmentPackage {
  id: number;
  shop?: ShopRecord;
  packageStatus?: 'PICKED' | 'DELIVERED' | 'SIGNED';
  operationList?: Operation[];
  packageLineList?: PackageLine[];
  /** The tracking number. */
  serviceCode?: string;
  serviceProvider?: { name?: string };
  /** Of a return that a courier fetches. */
  pickupStatus?: string;
  logisticsList?: LogisticsTraceEntry[];
}

export interface PackageLine {
  tradeOrderLine?: TradeOrderLine;
  actualExecuteQty?: number;
  logisticsList?: LogisticsTraceEntry[] | null;
}

/** One step of a package on its way. The latest is the first. */
export interface LogisticsTraceEntry {
  context?: string;
  /** A text that shows as it is. */
  ftime?: string;
  signForStatus?: string;
}

export type GroupStatus = 'PROCESS' | 'SUCCESS' | 'EXPIRED' | 'CANCEL';

/** Buyers who get a lower price together. */
export interface GroupRecord {
  id: number;
  promotionId?: number;
  /** How many members the group needs. */
  groupThreshold?: number;
  joinGroupNum?: number;
  /** Milliseconds. */
  groupExpiredAt?: number;
  groupStatus?: GroupStatus;
  groupPersonList?: GroupPerson[];
  /** What they buy, and for how much. */
  shopSkuTO?: ShopSku;
  groupPurchasingPrice?: number;
  /** It succeeds when its time is up, whoever has joined. */
  isExpiredAutomaticGroupPurchased?: boolean;
}

export interface GroupPerson {
  id?: number;
  /** The member's user id, and order. */
  ownerId?: number;
  businessId?: number;
  groupPersonIdentity?: 'SPONSOR' | 'JOINER';
  name?: string;
  icon?: string;
}

export interface OrderReview {
  content?: string;
  /** The order line. */
  targetId: Id;
  targetType: 'ORDER_LINE';
  images?: PictureFiles;
  rateDict?: string | number;
  commentator?: { id?: Id };
  commentatorTypeDict?: string;
  /** The sku. */
  assistTargetId?: Id;
  /** -1, or the first review that this one follows. */
  topId: Id;
  parentId?: Id;
}

/** A review with what it is about. */
export interface ReviewedLine {
  comment?: OrderComment;
  sku?: ShopSku;
  tradeQty?: number;
}
