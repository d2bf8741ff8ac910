import type { Id, Paging } from '../query';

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
