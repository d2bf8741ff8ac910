import type { BookedOrder, TicketBookRequest } from './flight/booking';
import type { FlightJourney, TripType } from './flight/search';
import type { Id, PageQuery } from './query';
import type { OfOrder } from './trade/orders';
import type { MemberContact, MemberPassenger } from './traveller';

/** What passes and new boxes are sold and exchanged by. */
export interface ProductRule {
  /** For how many people it is, and how many of them are children. */
  passengerCount?: number;
  childCountMin?: number;
  childCountMax?: number;
  flightScope?: 'DOMESTIC' | 'INTERNATIONAL';
  /** The member must be one of them, or nobody else may fly. */
  passengerSelectType?: 'WITH_SELF' | 'SELF_ONLY' | 'ANY';
  /** What buyers read before they order, as HTML. */
  noticePopupEnabled?: boolean;
  noticePopupContent?: string;
  orderNotes?: string;
  /** The article with the terms. */
  productNotes?: Id;
  checkedLuggageIncluded?: boolean;
  checkedLuggage?: number;
  /** Else it counts pieces. */
  checkedLuggageUnit?: 'WEIGHT' | 'PIECE';
  handLuggageIncluded?: boolean;
  /** In pieces. */
  handLuggage?: number;
  mealIncluded?: boolean;
  /** The booking classes that it can be exchanged for. */
  cabins?: string[];
  /** Flights are searched with these codes, which "," separates. */
  useFareCode?: boolean;
  fareCode?: string;
  /** Not everybody has to fly each time. */
  changePassenger?: boolean;
}

export interface ExchangeCity {
  cityCode3: string;
  cityNameCn: string;
  cityPinyin?: string;
  countryCode?: string;
}

export interface CityPair {
  departCity: ExchangeCity;
  arriveCity: ExchangeCity;
}

/** Flight numbers come without the carrier. */
export interface FixedFlights {
  onwardFlightNo: string;
  /** "yyyy-MM-dd" */
  onwardFlightDate: string;
  returnFlightNo?: string;
  returnFlightDate?: string;
}

/** What an opened box holds. With neither places nor dates its time hasn't come. */
export interface ExchangeChoices {
  destinationList?: ExchangeCity[];
  /** "yyyy-MM-dd" */
  randomDateList?: string[];
  /** "DATE_FLIGHT" holds the two flights themselves. */
  openBoxType?: 'DATE_FLIGHT' | 'NORMAL';
  onwardInfo?: CityPair;
  onwardReturnFlight?: FixedFlights;
  operateList?: ('wishHistory' | 'makeWish')[];
  randomType?: string;
  pushNoticeId?: number;
  /** How its flights are searched. */
  share?: boolean;
  airline?: string;
  /** How many places can be wished for. 0 stands for three. */
  wishCityCount?: number;
}

export interface OpenedBox extends ExchangeChoices {
  /** Without it the box was opened. */
  responseOperate?: { canBuy?: boolean; reason?: string };
}

/** What can be wished for. */
export interface WishItem {
  destinationList?: ExchangeCity[];
  randomDateList?: string[];
  randomType?: string;
  randomDate?: string;
}

export interface WishRequest extends OfOrder {
  randomType?: string;
  /** "yyyy-MM-dd HH:mm:ss" */
  randomDate?: string;
  randomDestination: ExchangeCity[];
}

/** Whether a lucky bag can be exchanged now. */
export interface ExchangeCheck {
  canExchange?: boolean;
  msg?: string;
  articleId?: Id;
}

export interface ExchangeQuery extends OfOrder {
  /** Of the round in which the box was drawn. */
  pushNoticeId?: number;
  blindBoxType?: string;
  selectedDest?: Partial<ExchangeCity>;
  /** "yyyy-MM-dd" */
  selectedDate?: string;
}

/** What a product can be exchanged for, and when. Dates are "yyyy-MM-dd". */
interface ExchangeTerms {
  travelDateList?: string[];
  /** Anything else flies one way. */
  routeType?: 'ROUND_TRIP' | 'ONE_WAY';
  /** What people should know before they search. */
  searchPageDesc?: string;
}

/** A box that was opened, on its way to become a ticket. */
export interface ExchangeInfo extends ExchangeTerms {
  passengerList?: MemberPassenger[];
  contact?: MemberContact;
  onwardInfo?: CityPair;
  returnInfo?: CityPair;
  onwardReturnFlight?: FixedFlights;
  /** Flights are searched with this code. */
  useFareCode?: boolean;
  fareCode?: string;
  /** The order of the product. */
  sourceOrderCode?: string;
  itemBusinessSubType?: string;
  /** The article with the terms. */
  articleId?: Id;
  share?: boolean;
  airline?: string;
}

/** The routes of a flight pass. A city may lead several of them. */
export interface PassExchangeInfo extends ExchangeTerms {
  tripInfoList?: { departCity?: Partial<ExchangeCity>; arriveCityList?: Partial<ExchangeCity>[] }[];
}

/** The flights of some days that have seats of these booking classes. */
export interface BatchCabinLeg {
  org: string;
  dst: string;
  startDate?: string;
  endDate?: string;
  cabins: string[];
  tripType: TripType;
  /** With its carrier. */
  flightNo?: string;
  /** For so many people. */
  count?: number;
  share?: boolean;
  airline?: string;
  promoCodes?: string[];
  /** "I" for a flight from or to another country. */
  flyType?: 'I' | 'D';
}

export interface BatchCabinResult {
  shoppingKey?: string;
  flightInfos?: FlightJourney[];
}

/** A flight that a product is exchanged for. */
export interface ExchangeFlightInfo
  extends Pick<
    FlightJourney,
    | 'airlineCode'
    | 'realAirlineCode'
    | 'airlineName'
    | 'realAirlineName'
    | 'orgAirport'
    | 'dstAirport'
    | 'flightNo'
    | 'departDate'
    | 'departTime'
    | 'arrivalDate'
    | 'arrivalTime'
    | 'planeType'
    | 'depTerminal'
    | 'arrTerminal'
  > {
  departCity: Partial<ExchangeCity>;
  arrivalCity: Partial<ExchangeCity>;
}

export interface ExchangeTicketOrderRequest
  extends Pick<TicketBookRequest, 'passengers' | 'contact' | 'totalPrice' | 'shoppingKey'>,
    OfOrder {
  sourceOrderNo?: string;
  pushNoticeId?: number;
  onwardInfo: ExchangeFlightInfo;
  returnInfo?: ExchangeFlightInfo;
  source: string;
}

/** The ticket order, or why there is none: people choose again, or can't go on. */
export interface ExchangeTicketOrderReply extends BookedOrder {
  responseOperate?: { operation?: 'RETRY' | 'GO_BACK'; reason?: string };
}

export interface WishRecord {
  id: Id;
  /** In milliseconds. */
  createdAt?: number;
  randomDestination?: Partial<ExchangeCity>;
}

export type WishQuery = PageQuery & OfOrder;
