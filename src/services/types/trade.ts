import type { Id, Paging, PictureFiles } from './query';

export interface OfOrder {
  tradeOrderId: Id;
}

export interface OfContract {
  tradeContractId: Id;
}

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

export interface TradeOrderLine {
  id: number;
  shopSku?: { id?: number; image?: string; shopItemId?: number; shopId?: number };
  tradeQty?: number;
}

export interface TradeOrder {
  id: number;
  orderCode?: string;
  displayStatus?: string;
  tradeOrderLineList?: TradeOrderLine[];
}

export interface TradeOrderQuery {
  pageNo: number;
  pageSize: number;
  /** The search word. */
  fuzzyValue?: { value?: string };
  searchStatus?: { value?: string };
}

/** An item as it was when it was ordered. */
export interface TradeSnapshot {
  id: number;
  mainImage?: string;
  itemName?: string;
  attributes?: { attrVal?: string }[];
}

export interface FulfillmentPackage {
  packageLineList?: { tradeOrderLine?: TradeOrderLine; actualExecuteQty?: number }[];
  /** The tracking number. */
  serviceCode?: string;
  serviceProvider?: { name?: string };
  logisticsList?: unknown[];
}

/** Buyers who get a lower price together. */
export interface GroupRecord {
  id: number;
  promotionId?: number;
  /** How many members the group needs. */
  groupThreshold?: number;
  joinGroupNum?: number;
  /** Milliseconds. */
  groupExpiredAt?: number;
  groupPersonList?: { id?: number; groupPersonIdentity?: string; name?: string; icon?: string }[];
  shopSkuTO?: unknown;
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

/** An order of a mall purchase and the payment that belongs to it. */
export interface PaymentQuery {
  contractId: Id;
  payUniqueKey: Id;
}

export interface PaymentResult {
  /** `recordStatus` is "PAY_SUCCESS", "PAY_PENDING" or says that it failed. */
  paymentRecord?: { recordStatus?: string; updatedAt?: number; tradeAmt?: number; payChannel?: string };
  tradeContract?: { contractCode?: string; tradeOrderList?: TradeOrder[] };
}

export interface EarlierPayment {
  /** "PAY_SUCCESS", "PAY_PENDING" or another. */
  paymentRecordStatus?: string;
  paymentRecordId?: Id;
}

export interface FirstPaymentRequest {
  payChannel: string;
  paymentOrderId?: Id;
  contractId?: Id;
}

export interface FirstPayment {
  channel?: string;
  redirectUrl?: string;
  redirectInfo?: unknown;
  paymentRecordId?: Id;
  error?: unknown;
}

export interface Cashier {
  paymentOrderId?: Id;
  /** Seconds. */
  expireDuration?: number;
  cashierChannelTOList?: { payProductCode?: string; payAmount?: number }[];
}

export interface ReverseTradeOrder {
  id?: Id;
  reverseTradeOrderType?: string;
  tradeOrderId: Id;
  reverseTradeOrderLineList: { tradeOrderLineId?: Id; reverseQty?: number }[];
  [field: string]: unknown;
}

export interface ReversePreview {
  reverseTradeOrder?: ReverseTradeOrder;
  availableReasons?: string[];
}

export interface ReverseOrderQuery {
  pageNo: number;
  pageSize: number;
  reverseTradeOrderCode?: string;
  tradeOrderCode?: string;
}

export interface ReverseOrderPage {
  reverseTradeOrderPaging?: Paging<unknown>;
}

/** How the buyer sends the goods back. */
export interface ReturnShipment extends Record<string, unknown> {
  /** The after-sales order. */
  id: Id;
  packageInfo: {
    reverseOrderId: Id;
    /** The tracking number. */
    serviceCode: string;
    serviceProvider: { id?: Id; code?: string; name?: string };
  };
  returnMode: 'SELF_DELIVERY';
}
