import type { DistrictEntry } from '../basic';
import type { BusinessType, LineSource } from '../codes';
import type { ShopSku } from '../item-detail';
import type { Id, Paging, PictureFiles } from '../query';

/** What a buyer can apply for. */
export type ApplyType = 'SALE_REFUND' | 'SALE_RETURN' | 'SALE_EXCHANGE' | 'SALE_CANCEL_BEFORE_SHIP';
export type ReverseType = ApplyType | 'SALE_CANCEL_AFTER_PAID' | 'PURCHASE_RETURN' | 'SALE_REISSUE';

/** How far an application is. `pages/orders/reverse-states.ts` says what each is to the buyer. */
export type ReverseStatus =
  | 'AS_APPLIED'
  | 'WAITING_FOR_AUDIT_BY_SELLER'
  | 'WAITING_FOR_BUYER_RETURN'
  | 'WAITING_FOR_QC_DONE'
  | 'WAITING_FOR_REFUND'
  | 'WAITING_FOR_SELLER_SHIP'
  | 'WAITING_FOR_BUYER_CONFIRMED'
  | 'BUYER_RECEIVING'
  | 'REFUND_PENDING'
  | 'REFUND_FAIL'
  | 'REFUND_DONE'
  | 'REVERSE_DONE'
  | 'REQUEST_DONE'
  | 'REVERSE_CANCELED'
  | 'REVERSE_CLOSE'
  | 'REVERSE_REFUSE';

export interface ReverseOrderLine {
  id?: Id;
  tradeOrderLineId?: Id;
  reverseTradeOrderId?: Id;
  /** What comes back. Of weighed goods a weight. */
  reverseQty?: number;
  /** The most that can. */
  canReverseQty?: number;
  sourceType?: LineSource;
  shopSku?: ShopSku;
  /** What the buyer gets in exchange. */
  derivativeShopSku?: ShopSku;
  applyRefundAmt?: number;
}

/** A refund, a return, an exchange or a cancellation. Amounts are in yuan, times in milliseconds. */
export interface ReverseOrder {
  id?: Id;
  reverseTradeOrderCode?: string;
  reverseTradeOrderType?: ReverseType;
  reverseTradeOrderStatus?: ReverseStatus;
  tradeOrderId?: Id;
  tradeOrderCode?: string;
  /** Of the order. */
  tradeType?: string;
  itemBusinessType?: BusinessType;
  /** The order that brings the buyer other goods for those that came back. */
  derivativeTradeOrderId?: Id;
  operationList?: string[];
  reverseTradeOrderLineList?: ReverseOrderLine[];
  returnMode?: 'SELF_DELIVERY' | 'SF_PICK_UP';
  createdAt?: number;
  updatedAt?: number;

  reverseReason?: string;
  applyRefundAmt?: number;
  /** Of it the delivery. */
  confirmShipRefundAmt?: number;
  actualRefundAmt?: number;
  /** What of the refund went to gift cards. */
  refundCardDiscountAmount?: number;
  availablePointRollBack?: number;
  availableCouponRollBack?: object[];
  /** Of flight products. Passengers with a `couponId` get a coupon back. */
  passengers?: { couponId?: Id }[];
  /** What giving back a flight product costs, what that is made of, and the rules as HTML. */
  applyTicketChargeFeeAmt?: number;
  applyChargeFeeAmt?: number;
  changeSource?: string;
  feeRuleDesc?: string;
  baseDataInfo?: ReverseFacts;
}

interface ReverseFacts {
  shop?: { id?: Id };
  /** Why the seller said no: to the application, or to what came back. */
  notes?: { auditResult?: boolean; auditRejectReason?: string; qcRejectReason?: string };
  operationFlag?: { merchantRejectConfirm?: boolean; revoke?: boolean; exchangeToRefund?: boolean };
  timeline?: { stopTime?: number };
  returnAddress?: { personName?: string; phone?: string; address?: string; district?: DistrictEntry[] };
  remarkList?: ReverseRemark[];
}

export interface ReverseRemark {
  remark?: string;
  entityType?: 'BUYER';
  attachmentList?: PictureFiles;
}

export interface ReverseStep {
  key: string;
  desc?: string;
  /** Absent until it has come to that. */
  time?: number;
}

export interface ReverseOrderDetail {
  reverseTradeOrder?: ReverseOrder;
  /** Where it stands in its steps. */
  currentKey?: string;
  currentStatus?: 'process' | 'finish' | 'error';
  stepProcessList?: ReverseStep[];
}

export interface ReverseRender {
  reverseTradeOrder: {
    reverseTradeOrderType?: ApplyType;
    tradeOrderId: Id;
    /** All that can come back, where it names no quantity. */
    reverseTradeOrderLineList: { tradeOrderLineId?: Id; reverseQty?: number }[];
    reverseReason?: string;
  };
}

export interface ReversePreview {
  reverseTradeOrder?: ReverseOrder & { availableRefundAmt?: number; orderTO?: { paidAmt?: number } };
  availableReasons?: string[];
}

export interface ReverseApplication extends ReverseOrder {
  reverseTradeOrderType: ApplyType;
  tradeOrderId: Id;
  reverseTradeOrderLineList: ReverseOrderLine[];
}

export interface ReverseOrderQuery {
  pageNo: number;
  pageSize: number;
  reverseTradeOrderCode?: string;
  tradeOrderCode?: string;
}

export interface ReverseOrderPage {
  reverseTradeOrderPaging?: Paging<ReverseOrder>;
}

export interface LogisticsCarrier {
  id: Id;
  code: string;
  name: string;
}

/** How the buyer sends the goods back. */
export interface ReturnShipment {
  /** The after-sales order. */
  id: Id;
  packageInfo: {
    reverseOrderId: Id;
    /** The tracking number. */
    serviceCode: string;
    serviceProvider: LogisticsCarrier;
  };
  returnMode: 'SELF_DELIVERY';
}

/** Where a courier takes goods, or brings them. */
export interface PickupAddress {
  id?: Id;
  districtList?: DistrictEntry[];
  detailAddress?: string;
  personName?: string;
  personPhone?: string;
}

export interface PickupQuestion {
  reverseTradeOrder: { id: number };
  reverseTradeOrderCode?: string;
}

export interface PickupOrder {
  tradeContract?: { selectedAddress?: PickupAddress };
  /** The seller's. */
  returnAddress?: PickupAddress;
  /** Of a courier that was booked. */
  bookTime?: string;
  sendAddress?: PickupAddress;
}

export interface PickupTimeQuestion {
  address: string;
  province: string;
  city: string;
  county: string;
  version: '1.1';
}

export interface PickupBooking extends PickupQuestion {
  /** "2026-12-24 09:00". */
  bookTime: string;
  sendAddress: Pick<PickupAddress, 'id' | 'districtList'>;
  returnMode: 'SF_PICK_UP';
}
