import type { CouponState, ExtraType, FlightOrderType } from '../codes';
import type { Id } from '../query';
import type { PassengerInfo } from '../traveller';
import type { AnclProduct, ChosenExtra } from './ancillaries';
import type { FlightBrand, FlightKey, PassengerFareType, RefundFeeItem } from './search';
import type { TicketBaggage } from './trips';

export interface OrderNumber {
  orderNo: string;
}

/** One part of an order, which is paid, changed and refunded by itself. */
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
  /** "--" when unknown. */
  depTerminal?: string;
  arrTerminal?: string;
  /** Date and time. */
  departTime: string;
  arrivalTime: string;
  departDate?: string;
  arrivalDate?: string;
  /** Minutes. */
  flightTime?: number;
  stopInfos?: { cityName?: string; airportName?: string; time?: number }[];
  joinPrice?: boolean;
  itemId?: Id;
}

/** An extra that was ordered. */
export interface OrderAnclProduct extends ChosenExtra {
  /** The sub-order or the order of extras that it was bought with. */
  itemId?: Id;
  anclOrderId?: Id;
  /** Its own number, by which it is refunded. */
  subOrderId?: Id;
  /** Its own ticket, once it is issued. */
  anclTicketNo?: string;
  status?: AnclProductStatus;
  /** Of a lounge: what can be done with it. */
  statusDesc?: string;
  insurancePolicyNo?: string;
  /** Of a lounge: empty until shortly before the flight. */
  verificationCode?: string;
  /** The article with the product's terms. */
  h5Id?: Id;
  refundId?: Id;
  payInfo?: AmountSplit;
  refundInfo?: AmountSplit;
}

export type AnclProductStatus =
  'BOOKED' | 'PAID' | 'TICKETED' | 'REFUND' | 'CANCELLED' | 'VOID' | 'USED' | 'PARTCHANGED';

/** What was paid, or comes back, in money, from gift cards and in points. */
export interface AmountSplit {
  cash?: number;
  /** Of gift cards, in yuan. */
  card?: number;
  point?: number;
  /** Points for one yuan. */
  pointScale?: number;
  /** The coupons that have lowered it. */
  couponIds?: Id[];
  /** What a coupon takes off the fee of a refund. */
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

/** One passenger's ticket on one flight. */
export interface OrderTicket
  extends Omit<FlightBrand, 'salePrice' | 'refundOrChangeTicketRule' | 'price' | 'meal'>,
    TicketBaggage {
  /** Names it in a refund. */
  ticketId?: Id;
  flightId: Id;
  flightNo: string;
  passengerId?: Id;
  orderNo?: string;
  itemId?: Id;
  /** Missing before it is issued. */
  ticketNo?: string;
  status?: TicketStatus;
  /** The coupon's status in the ticketing system. */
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

/** What one sub-order, or one order of extras, costs, and how it was paid. */
export interface TktOrderPayInfo {
  itemId?: Id;
  anclOrderId?: Id;
  payOrderNo?: string;
  /** "0" is pending, "1" paid. Any other value is a payment that failed: another one can be started. */
  payStatus?: string;
  payTime?: string;
  /** Before what coupon or points take off. */
  payPrice?: number;
  /** 1 once a payment was started: its deductions are fixed from then on. */
  initiate?: number;
  couponIds?: Id[];
  couponAmt?: number;
  usePointAmt?: number;
  pointDiscountAmt?: number;
  /** How it was paid first, then "coupon" or "point". The price of points is their number. */
  payDetails?: { payType?: string; payPrice?: number; pointScale?: number }[];
}

export interface FlightOrder {
  orderInfo?: {
    orderNo?: string;
    /** "DQ" is an order of the parent carrier. */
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
  /** Fields that the booking of extras carries on. */
  extra?: { pnrNo?: string; ticketNo?: string };
  changeOrderTicketTime?: { changeTimeInfos?: { startTime?: string; endTime?: string }[] };
}

/** A sub-order as the member's orders list it. */
export interface FlightOrderItem {
  itemId: string;
  orderNo: string;
  status?: FlightOrderStatus;
  /** 0 can be paid. */
  payStatus?: number | string;
  /** Their sum is the price, or `ticketPrice` where `payStatus` is 2. */
  totalCashPaid?: number;
  cashPricePay?: number;
  ticketPrice?: number;
  payValidityTime?: string;
  /** "BLIND_BOX", "ORDER_WAIT" for the waiting list, "PNR_NO_ISSUE", "DQ" for the parent carrier. */
  orderType?: FlightOrderType;
  /** "LUCKY_BAG" among the blind boxes. */
  sourceProductCode?: string;
  createReason?: string;
  /** 1 allows a reschedule, any other value forbids it. */
  opChangeType?: Id;
  /** Of the old system, which shows it on a web page. */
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

/** Days are "yyyy-MM-dd". */
interface OrderDays {
  startDepDate?: string;
  endDepDate?: string;
  startBookDate?: string;
  endBookDate?: string;
}

export interface FlightOrderQuery extends OrderDays {
  orderStatus?: string;
  filterOldOrder?: boolean;
  /** 1 finds what meals can be bought for, 2 baggage. */
  scene?: 1 | 2 | null;
  /** The product that the ticket was exchanged for. */
  sourceOrderNo?: string;
}

/** Extras that were bought for a ticket. */
export interface AnclOrder extends OrderNumber {
  anclOrderId: string;
  orderSalePrice?: number;
  /** It has to be paid within 30 minutes. */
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
