import type { DistrictEntry } from '../basic';
import type { BusinessType, LineSource } from '../codes';
import type { ShopSku } from '../item-detail';
import type { Id, Paging, PictureFiles } from '../query';

/** Types of requests that a buyer can submit. */
export type ApplyType = 'SALE_REFUND' | 'SALE_RETURN' | 'SALE_EXCHANGE' | 'SALE_CANCEL_BEFORE_SHIP';
export type ReverseType = ApplyType | 'SALE_CANCEL_AFTER_PAID' | 'PURCHASE_RETURN' | 'SALE_REISSUE';

/** Status of a request. The texts are in `pages/orders/reverse-states.ts`. */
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
  /** Quantity to return. A weight for items sold by weight. */
  reverseQty?: number;
  /** Maximum quantity. */
  canReverseQty?: number;
  sourceType?: LineSource;
  shopSku?: ShopSku;
  /** The replacement in an exchange. */
  derivativeShopSku?: ShopSku;
  applyRefundAmt?: number;
}

/** A refund, return, exchange or cancellation. Amounts are in yuan, times are timestamps. */
export interface ReverseOrder {
  id?: Id;
  reverseTradeOrderCode?: string;
  reverseTradeOrderType?: ReverseType;
  reverseTradeOrderStatus?: ReverseStatus;
  tradeOrderId?: Id;
  tradeOrderCode?: string;
  /** Type of the original order. */
  tradeType?: string;
  itemBusinessType?: BusinessType;
  /** Order of the replacement in an exchange. */
  derivativeTradeOrderId?: Id;
  operationList?: string[];
  reverseTradeOrderLineList?: ReverseOrderLine[];
  returnMode?: 'SELF_DELIVERY' | 'SF_PICK_UP';
  createdAt?: number;
  updatedAt?: number;

  reverseReason?: string;
  applyRefundAmt?: number;
  /** Part of the refund for the delivery. */
  confirmShipRefundAmt?: number;
  actualRefundAmt?: number;
  /** Part of the refund that went to gift cards. */
  refundCardDiscountAmount?: number;
  availablePointRollBack?: number;
  availableCouponRollBack?: object[];
  /** Only for flight products. Passengers with a `couponId` get their coupon back. */
  passengers?: { couponId?: Id }[];
  /** Fee for returning a flight product, what it consists of, and its rules as HTML. */
  applyTicketChargeFeeAmt?: number;
  applyChargeFeeAmt?: number;
  changeSource?: string;
  feeRuleDesc?: string;
  baseDataInfo?: ReverseFacts;
}

interface ReverseFacts {
  shop?: { id?: Id };
  /** Rejection reasons of the request and of the returned goods. */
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
  /** Missing until the step is reached. */
  time?: number;
}

export interface ReverseOrderDetail {
  reverseTradeOrder?: ReverseOrder;
  /** Current step. */
  currentKey?: string;
  currentStatus?: 'process' | 'finish' | 'error';
  stepProcessList?: ReverseStep[];
}

export interface ReverseRender {
  reverseTradeOrder: {
    reverseTradeOrderType?: ApplyType;
    tradeOrderId: Id;
    /** Without `reverseQty`, the maximum quantity. */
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

/** Package with which the buyer returns the goods. */
export interface ReturnShipment {
  /** Id of the after-sales order. */
  id: Id;
  packageInfo: {
    reverseOrderId: Id;
    /** Tracking number. */
    serviceCode: string;
    serviceProvider: LogisticsCarrier;
  };
  returnMode: 'SELF_DELIVERY';
}

/** Pickup or delivery address of a courier. */
export interface PickupAddress {
  id?: Id;
  districtList?: DistrictEntry[];
  detailAddress?: string;
  personName?: string;
  personPhone?: string;
}

export interface PickupQuery {
  reverseTradeOrder: { id: number };
  reverseTradeOrderCode?: string;
}

export interface PickupOrder {
  tradeContract?: { selectedAddress?: PickupAddress };
  /** The seller's address. */
  returnAddress?: PickupAddress;
  /** Only after a pickup was booked. */
  bookTime?: string;
  sendAddress?: PickupAddress;
}

export interface PickupTimeQuery {
  address: string;
  province: string;
  city: string;
  county: string;
  version: '1.1';
}

export interface PickupBooking extends PickupQuery {
  /** Such as "2026-12-24 09:00". */
  bookTime: string;
  sendAddress: Pick<PickupAddress, 'id' | 'districtList'>;
  returnMode: 'SF_PICK_UP';
}
