import type { ShopSku } from '../item-detail';
import type { Id, PictureFiles } from '../query';

export interface OfOrder {
  tradeOrderId: Id;
}

export interface OfContract {
  tradeContractId: Id;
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

/** How many orders are in one state. */
export interface OrderCount {
  displayOrderStatus: string;
  quantity: number;
}

export interface TradeOrderQuery {
  pageNo: number;
  pageSize: number;
  /** The search word. */
  fuzzyValue?: { value?: string };
  searchStatus?: { value?: string };
  itemBusinessType?: { value?: string };
  /** In milliseconds. */
  orderedTime?: { rangeValue: { startValue?: number; endValue?: number } };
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
  groupStatus?: 'PROCESS' | 'SUCCESS' | 'EXPIRED' | 'CANCEL';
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
