import type { BookedOrder, TicketBookRequest } from './flight/booking';
import type { FlightJourney, TripType } from './flight/search';
import type { Id, PageQuery } from './query';
import type { ByOrderId } from './trade/orders';
import type { MemberContact, MemberPassenger } from './traveller';

/** Rules for selling and exchanging a flight pass or a new type of box. */
export interface ProductRule {
  /** Number of passengers, and how many of them can be children. */
  passengerCount?: number;
  childCountMin?: number;
  childCountMax?: number;
  flightScope?: 'DOMESTIC' | 'INTERNATIONAL';
  /** Whether the member must fly, must fly alone, or needn't fly. */
  passengerSelectType?: 'WITH_SELF' | 'SELF_ONLY' | 'ANY';
  /** HTML notice that is shown before the order. */
  noticePopupEnabled?: boolean;
  noticePopupContent?: string;
  orderNotes?: string;
  /** Article with the terms. */
  productNotes?: Id;
  checkedLuggageIncluded?: boolean;
  checkedLuggage?: number;
  /** Kilograms or pieces. */
  checkedLuggageUnit?: 'WEIGHT' | 'PIECE';
  handLuggageIncluded?: boolean;
  /** In pieces. */
  handLuggage?: number;
  mealIncluded?: boolean;
  /** Booking classes that the product can be exchanged for. */
  cabins?: string[];
  /** Whether to search flights with the codes in `fareCode`, which are separated by ",". */
  useFareCode?: boolean;
  fareCode?: string;
  /** Whether the passengers can differ from trip to trip. */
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

/** Flight numbers without the airline code. */
export interface FixedFlights {
  onwardFlightNo: string;
  /** "yyyy-MM-dd" */
  onwardFlightDate: string;
  returnFlightNo?: string;
  returnFlightDate?: string;
}

/** Contents of an opened box. Without destinations and dates it can't be exchanged yet. */
export interface ExchangeChoices {
  destinationList?: ExchangeCity[];
  /** "yyyy-MM-dd" */
  randomDateList?: string[];
  /** "DATE_FLIGHT" already has both flights. */
  openBoxType?: 'DATE_FLIGHT' | 'NORMAL';
  onwardInfo?: CityPair;
  onwardReturnFlight?: FixedFlights;
  operateList?: ('wishHistory' | 'makeWish')[];
  randomType?: string;
  pushNoticeId?: number;
  /** Parameters of the flight search. */
  share?: boolean;
  airline?: string;
  /** Maximum number of cities to wish for. 0 means three. */
  wishCityCount?: number;
}

export interface OpenedBox extends ExchangeChoices {
  /** Missing if the box was opened. */
  responseOperate?: { canBuy?: boolean; reason?: string };
}

/** Options for a wish. */
export interface WishItem {
  destinationList?: ExchangeCity[];
  randomDateList?: string[];
  randomType?: string;
  randomDate?: string;
}

export interface WishRequest extends ByOrderId {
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

export interface ExchangeQuery extends ByOrderId {
  /** The draw that the box belongs to. */
  pushNoticeId?: number;
  blindBoxType?: string;
  selectedDest?: Partial<ExchangeCity>;
  /** "yyyy-MM-dd" */
  selectedDate?: string;
}

/** What a product can be exchanged for. Dates are "yyyy-MM-dd". */
interface ExchangeTerms {
  travelDateList?: string[];
  /** Any other value means one way. */
  routeType?: 'ROUND_TRIP' | 'ONE_WAY';
  /** Notice above the flight search. */
  searchPageDesc?: string;
}

/** An opened box that is being exchanged for a ticket. */
export interface ExchangeInfo extends ExchangeTerms {
  passengerList?: MemberPassenger[];
  contact?: MemberContact;
  onwardInfo?: CityPair;
  returnInfo?: CityPair;
  onwardReturnFlight?: FixedFlights;
  /** Whether to search flights with `fareCode`. */
  useFareCode?: boolean;
  fareCode?: string;
  /** Order number of the product. */
  sourceOrderCode?: string;
  itemBusinessSubType?: string;
  /** Article with the terms. */
  articleId?: Id;
  share?: boolean;
  airline?: string;
}

/** Routes of a flight pass. A departure city can occur several times. */
export interface PassExchangeInfo extends ExchangeTerms {
  tripInfoList?: { departCity?: Partial<ExchangeCity>; arriveCityList?: Partial<ExchangeCity>[] }[];
}

/** Searches several days for flights with seats in these booking classes. */
export interface BatchCabinLeg {
  org: string;
  dst: string;
  startDate?: string;
  endDate?: string;
  cabins: string[];
  tripType: TripType;
  /** Includes the airline code. */
  flightNo?: string;
  /** Number of passengers. */
  count?: number;
  share?: boolean;
  airline?: string;
  promoCodes?: string[];
  /** "I" for an international flight. */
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
    ByOrderId {
  sourceOrderNo?: string;
  pushNoticeId?: number;
  onwardInfo: ExchangeFlightInfo;
  returnInfo?: ExchangeFlightInfo;
  source: string;
}

/** The ticket order, or the reason for the failure and whether the user can choose again. */
export interface ExchangeTicketOrderReply extends BookedOrder {
  responseOperate?: { operation?: 'RETRY' | 'GO_BACK'; reason?: string };
}

export interface WishRecord {
  id: Id;
  /** Timestamp. */
  createdAt?: number;
  /** Missing for a wish for a day. */
  randomDestination?: Partial<ExchangeCity>;
}

export type WishQuery = PageQuery & ByOrderId;
