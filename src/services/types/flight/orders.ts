import type { PassengerInfo } from '../traveller';
import type { AnclProduct } from './ancillaries';
import type { FlightBrand, FlightKey, PassengerFareType, RefundFeeItem } from './search';

type Id = number | string;

export interface OrderNumber {
  orderNo: string;
}

/** One part of an order, which is paid, changed and refunded by itself. */
export interface ItemNumber extends OrderNumber {
  itemId: Id;
}

/** A flight and its fares, one for each leg, as the booking sends them back. */
export interface JourneyPriceInfo {
  flightInfoKey?: string;
  pricePointUUIDs: {
    pricePointUUID: string;
    joinPrice?: boolean;
    seatProductCode?: string;
    seatNo?: string;
  }[];
}

export interface BookingPassenger {
  passengerId?: Id;
  type?: string;
  phoneNumber?: string;
  surname?: string;
  givenName?: string;
  documentInfo: {
    docID?: string;
    docType?: string;
    issueCountry?: string;
    issueLocation?: string;
    expireDate?: string;
    nationality?: string;
    /** The certificate of a disabled soldier ("GM") or police officer ("JC"). */
    gmjcId?: string;
    gmjcType?: string;
  };
  /** "M", "F" or "O". */
  gender?: string;
  birthDate?: string;
  self?: boolean;
  goPriceInfo?: JourneyPriceInfo;
  /** Null on a one-way trip. */
  backPriceInfo?: JourneyPriceInfo | null;
  anclProducts?: AnclProduct[];
}

export interface TicketBookRequest {
  shoppingKey?: string;
  /** Extras for the whole order. */
  anclProducts?: AnclProduct[];
  totalPrice: number;
  refusemeal?: boolean;
  passengers: BookingPassenger[];
  contact: { name?: string; mobile?: string; email?: string };
  /** What the insurer's page gave away. */
  insuranceCode?: string;
}

export interface BookedOrder {
  orderNo?: string;
  itemId?: Id;
  totalPrice?: number;
  /** Until when the order has to be paid. */
  payValidityTime?: number | string;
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

export interface OrderJourney extends FlightKey {
  flightId: Id;
  flightNo: string;
  realFlightNo?: string;
  airlineCode?: string;
  airlineName?: string;
  realAirlineCode?: string;
  realAirlineName?: string;
  planeType?: string;
  orgAirport: { airportCode?: string; airportName?: string; cityName?: string };
  dstAirport: { airportCode?: string; airportName?: string; cityName?: string };
  /** "--" when unknown. */
  depTerminal?: string;
  arrTerminal?: string;
  /** Date and time. */
  departTime: string;
  arrivalTime: string;
  /** Minutes. */
  flightTime?: number;
  stopInfos?: { cityName?: string; airportName?: string; time?: number }[];
  joinPrice?: boolean;
  itemId?: Id;
}

/** An extra that was ordered. */
export interface OrderAnclProduct extends AnclProduct {
  count?: number;
  /** The sub-order or the order of extras that it was bought with. */
  itemId?: Id;
  anclOrderId?: Id;
  anclProductNo?: string;
  anclProductStatus?: string;
  contact?: { name?: string; mobile?: string };
  address?: unknown;
  payInfo?: PointPayment;
}

export interface PointPayment {
  point?: number;
  /** Points for one yuan. */
  pointScale?: number;
}

/** One passenger's ticket on one flight. */
export interface OrderTicket extends Omit<FlightBrand, 'salePrice' | 'refundOrChangeTicketRule' | 'price'> {
  flightId: Id;
  flightNo: string;
  passengerId?: Id;
  orderNo?: string;
  itemId?: Id;
  /** Missing before it is issued. */
  ticketNo?: string;
  status?: string;
  /** The coupon's status in the ticketing system. */
  ticketStatus?: string;
  refundId?: Id;
  salePrice?: {
    price?: number;
    yq?: number;
    tax?: number;
    changePrice?: number;
    changeFee?: number;
    promoCode?: string;
  };
  refundOrChangeTicketRule?: RefundFeeItem[];
  payInfo?: PointPayment;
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
  /** "0" is pending, "1" paid. */
  payStatus?: string;
  payTime?: number | string;
  payPrice?: number;
  /** 1 once a payment was started: its deductions are fixed from then on. */
  initiate?: number;
  couponIds?: Id[];
  couponAmt?: number;
  usePointAmt?: number;
  pointDiscountAmt?: number;
  payDetails?: { payType?: string; payPrice?: number; pointScale?: number }[];
}

export interface FlightOrder {
  orderInfo?: {
    orderNo?: string;
    /** "DQ" is an order of the parent carrier. */
    orderType?: string;
    /** "0" is international. */
    isCn?: string;
    payValidityTime?: string;
  };
  itemInfo?: {
    status?: FlightOrderStatus;
    createTime?: string;
    orderType?: string;
    payValidityTime?: string;
    createReason?: string;
    isCn?: string;
    orderSourceOrderNo?: string;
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

export interface FlightOrderCoupon {
  id: Id;
  couponName?: string;
  couponOwnerStatus?: 'NOTUSE' | 'USE' | 'INVALID' | 'FREEZE';
  /** Names the part of the order that it lowers. */
  productType?: string;
  startTime?: string;
  endTime?: string;
  notes?: string;
  discount?: {
    discountMethodDict?: 'DEDUCTION' | 'DISCOUNT';
    /** An amount, or tenths that remain to pay. */
    discountValue?: { fee?: number };
    discountThresholds?: { thresholdValue?: number }[];
  };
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
  couponIds?: Id[];
  point?: number;
  pointPassword?: string;
}
