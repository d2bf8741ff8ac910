export interface BookedOrder {
  orderNo?: string;
  itemId?: number | string;
  totalPrice?: number;
  /** Until when the order has to be paid. */
  payValidityTime?: number | string;
}

export interface OrderNumber {
  orderNo: string;
}

export interface FlightOrder {
  orderInfo?: { orderNo?: string };
  orderPayInfos?: TktOrderPayInfo[];
}

export interface TktOrderPayInfo {
  payOrderNo?: string;
  /** "0" is pending, "1" paid. */
  payStatus?: string;
  payTime?: number | string;
  payPrice?: number;
  payDetails?: { payType?: string }[];
}

export interface PointOffer {
  availableAmt?: number;
  usePointAmt?: number;
  pointDiscountAmt?: number;
}

export interface PayWays {
  channelList?: { paychannel?: string; payway?: string }[];
}

export interface OrderPayment {
  orderId: string;
  payway: string;
  payChannel: string;
  amount: number;
  /** The amount without the discount. */
  cash: number;
  couponIds?: (number | string)[];
  point?: number;
  pointPassword?: string;
}
