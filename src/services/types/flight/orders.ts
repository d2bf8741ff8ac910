import type { CouponState, ExtraType, FlightOrderType } from '../codes';
import type { Id } from '../query';
import type { PassengerInfo } from '../traveller';
import type { AnclProduct, ChosenExtra } from './ancillaries';
import type { FlightBrand, FlightKey, PassengerFareType, RefundFeeItem } from './search';
import type { TicketBaggage } from './trips';

export interface OrderNumber {
  orderNo: string;
}

/** An item of an order. Items are paid, changed and refunded separately. */
export interface ItemNumber extends OrderNumber {
  itemId: Id;
}

export type FlightOrderStatus =
  | 'BOOKED'
  | 'PAID'
  | 'TICKETED'
  | 'REFUND'
  | 'CHANGED'
  | 'PARTCHANGED'
  | 'PARTCHANGING'
  | 'CANCELLED'
  | 'REFUNDORCHANGING'
  | 'CANCELCHANGED'
  | 'REFUNDING'
  | 'CHANGING'
  | 'VOID'
  | 'ISSUE_FAILED';

interface OrderAirport {
  airportCode?: string;
  airportName?: string;
  cityCode?: string;
  cityName?: string;
}

export interface OrderJourney extends FlightKey {
  flightId: Id;
  flightNo: string;
  realFlightNo?: string;
  airlineCode?: string;
  airlineName?: string;
  realAirlineCode?: string;
  realAirlineName?: string;
  planeType?: string;
  orgAirport: OrderAirport;
  dstAirport: OrderAirport;
  /** "--" if unknown. */
  depTerminal?: string;
  arrTerminal?: string;
  /** Date and time. */
  departTime: string;
  arrivalTime: string;
  departDate?: string;
  arrivalDate?: string;
  /** In minutes. */
  flightTime?: number;
  stopInfos?: { cityName?: string; airportName?: string; time?: number }[];
  joinPrice?: boolean;
  itemId?: Id;
}

/** An extra in an order. */
export interface OrderAnclProduct extends ChosenExtra {
  /** The order item, or the separate order of extras. */
  itemId?: Id;
  anclOrderId?: Id;
  /** Number for refunds. */
  subOrderId?: Id;
  /** Missing until it is issued. */
  anclTicketNo?: string;
  status?: AnclProductStatus;
  /** Only for a lounge: how it can be used. */
  statusDesc?: string;
  insurancePolicyNo?: string;
  /** Only for a lounge: empty until shortly before the flight. */
  verificationCode?: string;
  /** Article with the terms. */
  h5Id?: Id;
  refundId?: Id;
  payInfo?: AmountSplit;
  refundInfo?: AmountSplit;
}

export type AnclProductStatus =
  'BOOKED' | 'PAID' | 'TICKETED' | 'REFUND' | 'CANCELLED' | 'VOID' | 'USED' | 'PARTCHANGED';

/** A payment or refund, split into money, gift cards and points. */
export interface AmountSplit {
  cash?: number;
  /** In yuan. */
  card?: number;
  point?: number;
  /** Points per yuan. */
  pointScale?: number;
  /** Coupons that reduced the amount. */
  couponIds?: Id[];
  /** Reduction of the refund fee by a coupon. */
  refundCouponCash?: number;
  refundCouponPoint?: number;
}

export type TicketStatus =
  | 'BOOKED'
  | 'TICKETING'
  | 'TICKETED'
  | 'REFUND'
  | 'REFUNDING'
  | 'CHANGED'
  | 'CHANGING'
  | 'CANCELLED'
  | 'VOID'
  | 'USED'
  | 'PAID'
  | 'ISSUE_FAILED';

/** Ticket of a passenger for a flight. */
export interface OrderTicket
  extends Omit<FlightBrand, 'salePrice' | 'refundOrChangeTicketRule' | 'price' | 'meal'>,
    TicketBaggage {
  /** Id for refunds. */
  ticketId?: Id;
  flightId: Id;
  flightNo: string;
  passengerId?: Id;
  orderNo?: string;
  itemId?: Id;
  /** Missing until the ticket is issued. */
  ticketNo?: string;
  status?: TicketStatus;
  /** Status in the ticketing system. */
  ticketStatus?: CouponState;
  refundId?: Id;
  salePrice?: {
    psgType?: PassengerFareType | 'CBBG';
    price?: number;
    yq?: number;
    tax?: number;
    changePrice?: number;
    changeFee?: number;
    promoCode?: string;
  };
  refundOrChangeTicketRule?: RefundFeeItem[];
  meal?: FlightBrand['meal'] | FlightBrand['meal'][];
  payInfo?: AmountSplit;
  refundInfo?: AmountSplit;
  orderAnclProducts?: OrderAnclProduct[];
}

export interface OrderPassenger {
  passengerInfo: PassengerInfo & { type?: PassengerFareType | 'CBBG' };
  tickets?: OrderTicket[];
}

/** Price and payment of an order item, or of a separate order of extras. */
export interface TktOrderPayInfo {
  itemId?: Id;
  anclOrderId?: Id;
  payOrderNo?: string;
  /** "0" is due or pending, "1" paid, "2" failed. Any other payment is closed and can't be retried. */
  payStatus?: string;
  payTime?: string;
  /** Before discounts from coupons and points. */
  payPrice?: number;
  /** 1 once a payment was started. Then coupons and points can't be changed. */
  initiate?: number;
  couponIds?: Id[];
  couponAmt?: number;
  usePointAmt?: number;
  pointDiscountAmt?: number;
  /** The payment channel comes first, then "coupon" or "point". For points, `payPrice` is their number. */
  payDetails?: { payType?: string; payPrice?: number; pointScale?: number }[];
}

export interface FlightOrder {
  orderInfo?: {
    orderNo?: string;
    orderType?: FlightOrderType;
    /** "0" is international. */
    isCn?: '0' | '1';
    payValidityTime?: string;
  };
  itemInfo?: {
    orderNo?: string;
    status?: FlightOrderStatus;
    createTime?: string;
    orderType?: FlightOrderType;
    payValidityTime?: string;
    createReason?: string;
    isCn?: '0' | '1';
    orderSourceOrderNo?: string;
    sourceProductCode?: string;
    opChangeType?: Id;
  };
  goJourneys?: OrderJourney[];
  backJourneys?: OrderJourney[];
  passengers?: OrderPassenger[];
  contact?: { name?: string; telephone?: string };
  orderContact?: { name?: string; telephone?: string };
  orderAnclProducts?: OrderAnclProduct[];
  orderPayInfos?: TktOrderPayInfo[];
  reminder?: { title?: string; url?: string }[];
  buyLuggage?: boolean;
  /** Copied into the booking of extras. */
  extra?: { pnrNo?: string; ticketNo?: string };
  changeOrderTicketTime?: { changeTimeInfos?: { startTime?: string; endTime?: string }[] };
}

/** An order item in the user's list of orders. */
export interface FlightOrderItem {
  itemId: string;
  orderNo: string;
  status?: FlightOrderStatus;
  /** 0 can be paid. */
  payStatus?: number | string;
  /** The price is their sum, or `ticketPrice` if `payStatus` is 2. */
  totalCashPaid?: number;
  cashPricePay?: number;
  ticketPrice?: number;
  payValidityTime?: string;
  orderType?: FlightOrderType;
  /** "LUCKY_BAG" for a lucky bag. */
  sourceProductCode?: string;
  createReason?: string;
  /** 1 allows a change. */
  opChangeType?: Id;
  /** From the old system. Opens as a web page. */
  isOldOrder?: boolean;
  goJourneys?: OrderJourney[];
  backJourneys?: OrderJourney[];
  ticketNo?: string;
  fare?: number;
  buyLuggage?: boolean;
  luggageMessage?: string;
  buyMeal?: boolean;
  mealMessage?: string;
}

/** Dates are "yyyy-MM-dd". */
interface OrderDays {
  startDepDate?: string;
  endDepDate?: string;
  startBookDate?: string;
  endBookDate?: string;
}

export interface FlightOrderQuery extends OrderDays {
  orderStatus?: string;
  filterOldOrder?: boolean;
  /** 1 finds orders to which meals can be added, 2 baggage. */
  scene?: 1 | 2 | null;
  /** Order number of the product that was exchanged for the ticket. */
  sourceOrderNo?: string;
}

/** A separate order of extras. */
export interface AnclOrder extends OrderNumber {
  anclOrderId: string;
  orderSalePrice?: number;
  /** The payment deadline is 30 minutes later. */
  createTime?: string;
  payInfo?: { total?: number };
  anclProducts?: AnclOrderLine[];
}

export interface AnclOrderLine {
  anclProductNo?: string;
  anclProductStatus?: AnclProductStatus;
  productType?: ExtraType;
  productName?: string;
  salePrice?: number;
  productCount?: number;
  productSpecification?: AnclProduct['productSpecification'];
  flightId?: Id;
  journey?: {
    flightNo?: string;
    orgCityName?: string;
    dstCityName?: string;
    departureTime?: string;
    arrivalTime?: string;
  };
}

export interface AnclOrderQuery extends OrderDays {
  anclOrderId?: Id;
  orderType?: string;
  orderStatus?: string;
  productType?: string;
}

export interface AnclRefund extends OrderNumber {
  totalPrice: number;
  refundAnclProducts: { subOrderId?: Id; quantity?: number }[];
}

export interface Cancellation {
  cancel?: boolean;
  failureReason?: string;
}
