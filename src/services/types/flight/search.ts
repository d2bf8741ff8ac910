import type { ExtraType } from '../codes';
import type { Id } from '../query';
import type { AnclProduct } from './ancillaries';
import type { JourneyPriceInfo } from './booking';
import type { SeatMap, SeatPriceTier } from './seats';

/** Dates are "yyyy-MM-dd". Places are codes of cities. */
export interface PriceCalendarQuery {
  startDate: string;
  endDate: string;
  tripType: 'OW';
  org: string;
  dst: string;
  /** "I" for a flight from or to another country. */
  flyType?: 'I';
  ticketType?: string;
  promoCodes?: string[];
}

/** Days without a fare are missing from a calendar. */
export interface PriceCalendarDay {
  depDate: string;
  minPrice?: number;
}

/**
 * The kind of a search. "memberActive" is the ordinary one; "POLICE" sells to disabled soldiers and police,
 * "UPGRADE" to veterans, "QYZK" the discount of a region.
 */
export type TicketType = 'memberActive' | 'NORMAL' | 'POLICE' | 'UPGRADE' | 'QYZK';
export type TripType = 'OW' | 'RT';
export type CabinClass = 'Y' | 'W' | 'C';
export type Direction = 'go' | 'back';

export interface FlightQueryParams {
  depDate: string;
  backDate: string | null;
  tripType: TripType;
  /** Code of a city, or of an airport where `orgIsAirport` says so. */
  org: string;
  dst: string;
  orgCity?: string;
  dstCity?: string;
  orgIsAirport: boolean;
  dstIsAirport: boolean;
  adult: number;
  child: number;
  infant: number;
  /** A new search, which drops the chosen flights and fares. */
  refreshDetail: boolean;
  ticketType: Exclude<TicketType, 'NORMAL'> | null;
  promoCodes: string[];
  flyType: 'I' | null;
  cabinClass?: CabinClass;
}

export interface FlightSearchResult {
  /** Begins with "I_" for an international search. */
  shoppingKey?: string;
  goJourney: FlightJourney[];
  backJourney: FlightJourney[];
}

/** An offer of the search: a flight, or the first leg of a connection. A detail adds its fares. */
export interface FlightJourney {
  flightInfoKey: string;
  flightNo: string;
  /** The operating flight, where another carrier operates it. */
  realFlightNo?: string;
  /** "QZ" is the airline itself, "DQ" its parent carrier. */
  airlineCode: string;
  airlineName?: string;
  realAirlineCode?: string;
  realAirlineName?: string;
  planeType?: string;
  orgAirport: { airportName?: string; cityName?: string; cityCode?: string };
  dstAirport: { airportName?: string; cityName?: string; cityCode?: string };
  /** "--" when unknown. */
  depTerminal?: string;
  arrTerminal?: string;
  departDate: string;
  departTime: string;
  arrivalDate: string;
  arrivalTime: string;
  /** Minutes of the whole journey, and of this leg. */
  totalFlightTime?: number;
  flightTime?: number;
  stopInfos?: { cityName?: string; airportName?: string; time?: number }[];
  moreFlights?: FlightJourney[];
  tripTag?: string;
  minimaPrice?: number;
  joinPrice?: boolean;
  /** Sold by seat. */
  onePrice?: boolean;
  /** The prices of the seats are listed like ordinary fares. */
  closeOnePrice?: boolean;
  vip?: boolean;
  sendmeal?: boolean;
  /** Codes, in a list or in one text. */
  productTags?: string | string[];
  productTagList?: { tag?: string; image?: string }[];
  lowCabinClass?: CabinClass;
  isCn?: boolean;
  showWait?: boolean;
  /** A letter as quantity means plenty of seats. */
  cabins?: { code: string; quantity: string }[];
  cabinClassPrices?: { cabinClass?: CabinClass; value?: CabinClass; cabinClassName?: string }[];
  /** Whose fares these are. The app notes it when it asks for them. */
  cabinClass?: CabinClass;
  brands?: FlightBrand[];
  journeys?: FareJourney[];
}

/** A promotion of a flight, its plain sale or its sale by seat, with fares or offers of its own. */
export interface FareJourney {
  promoCode?: string;
  promoName?: string;
  canBook?: boolean;
  onePrice?: boolean;
  closeOnePrice?: boolean;
  cabinTagList?: string[];
  brands?: FlightBrand[];
  journeys?: FareJourney[];
}

export type PassengerFareType = 'ADT' | 'CHD' | 'INF' | 'GMJC';

export interface PassengerFarePrice {
  psgType: PassengerFareType;
  price: number;
  /** Fuel surcharge; all taxes of an international fare. */
  yq?: number;
  tax?: number;
  /** Of a change: what the new fare costs more, and the fee. */
  changePrice?: number;
  changeFee?: number;
}

export interface RefundFeeItem {
  /** 0 is a refund, 1 a change, 2 the condition of an endorsement. */
  type: number;
  /** Names a span of time. Entries of one span follow each other. */
  timeType?: string;
  /** The span in words. */
  description?: string;
  /** In yuan. */
  cashFee?: number;
  feeDesc?: string;
}

export interface TicketFeeLists {
  adtRefundOrChangeTicketFeeList?: RefundFeeItem[];
  chdRefundOrChangeTicketFeeList?: RefundFeeItem[];
  infRefundOrChangeTicketFeeList?: RefundFeeItem[];
  gmjcRefundOrChangeTicketFeeList?: RefundFeeItem[];
}

export interface PackageProduct {
  /** "DB" is a package, which holds others. */
  productType?: ExtraType | 'DB';
  h5Id?: number | string;
  productImg?: string;
  cabinTag?: string;
  subProducts?: { productType?: ExtraType }[];
}

/** One fare of a flight. The booking sends it back. */
export interface FlightBrand {
  pricePointUUID: string;
  promoCode?: string;
  brandCode?: string;
  brandInfo?: { brandName?: string };
  cabinCode?: string;
  cabinClass?: CabinClass;
  price: number;
  priceIncludeTax?: number;
  oriPrice?: number;
  discount?: number | string;
  salePrice?: { price?: number };
  salePrices?: PassengerFarePrice[];
  /** What changing to this fare costs an adult in all. */
  changePrice?: number;
  /** A notice that came with the fare. */
  tip?: string;
  /** "A" for plenty, or a count. */
  remaindNum?: string;
  point?: number;
  /** Each has its place, which is empty where the fare lacks it. */
  rights?: string[];
  privilege?: { memberName?: string; shortDec?: string[] };
  refundChangePrivilege?: { refundHint?: number; changeHint?: number; basicDesc?: string };
  refundRuleText?: string;
  chdRefundRuleText?: string;
  infRefundRuleText?: string;
  gmjcRefundRuleText?: string;
  refundOrChangeTicketRule?: TicketFeeLists;
  meal?: { basicDesc?: string };
  handBaggage?: { quantity?: number; shortDesc?: string; detailDesc?: string };
  checkedBaggage?: {
    quantity?: number;
    /** "KG" for an allowance of `unit` kilograms, else it is one of pieces. */
    bagUnit?: 'KG' | 'PC';
    unit?: number;
    shortDesc?: string;
    detailDesc?: string;
  };
  anclProducts?: AnclProduct[];
  packageProducts?: PackageProduct[];
  /** One that contains "LEVEL:1" is sold to certified members only. */
  userLevel?: string;
  isInter?: boolean;
  joinPrice?: boolean;
  seatProductCode?: string;
  onePrice?: boolean;
  closeOnePrice?: boolean;
  seatSaleRule?: string;
  cabinClassTitle?: string;
  /** The screens set the rest on the fare that was chosen. */
  isDQ?: boolean;
  pathType?: 'transfer';
  tripType?: TripType;
}

/** Explains a fare that can't be booked. */
export interface PromoRule {
  /** Contains the codes of the fares that it explains. */
  promoCode: string;
  desc?: string;
  url?: string;
  button?: string;
}

/** Names one flight of a search answer. */
export interface FlightKey {
  shoppingKey?: string;
  flightInfoKey?: string;
}

export interface FlightDetailQuery extends FlightKey {
  cabinClass?: CabinClass;
  promoCodes?: string[];
  showCouponPrice?: boolean;
  vip?: boolean;
  /** The chosen outbound fare, where the return flight is asked for. */
  goPricePointUUID?: string;
  /** The return flight. */
  back?: boolean;
  ticketType?: TicketType;
  /** The flight is paid for by a product. */
  blindBox?: boolean;
  /** The product's booking classes, which "," separates. */
  cabin?: string;
}

export interface CabinPriceQuery extends FlightKey {
  flightNo?: string;
  onlyPrice?: boolean;
  cabinClass?: string;
  goPricePointUUID?: string;
  /** The fields from here on belong to a reschedule. */
  change?: boolean;
  orderNo?: string;
  passengerIds?: Id[];
  flightId?: Id;
  passive?: boolean;
}

export interface SeatPriceResult {
  airModel?: SeatMap;
  seatPrices?: SeatPriceTier[];
  cabinLowestPrice?: Record<string, number>;
  planeType?: string;
  tip?: string;
}

export interface SeatMapQuery extends FlightKey {
  flightNo?: string;
  cabinClass?: string;
  pricePointUUID?: string;
}

export interface FareCheck {
  shoppingKey?: string;
  goPriceInfo: JourneyPriceInfo;
  backPriceInfo?: JourneyPriceInfo | null;
}

/** Who may buy a fare. */
export interface SaleRule {
  saleAgeRuleList?: SaleAgeRule[];
  saleUserRule?: SaleUserRule | null;
}

export interface SaleUserRule {
  /** "Y": the numbers of people count. */
  peopleLimit?: 'Y' | 'N';
  minPeople?: number;
  maxPeople?: number;
  /** "Y": the member is among the passengers. */
  isIncludeSelf?: 'Y' | 'N';
}

export interface SaleAgeRule {
  /** How it joins the rules before it. */
  ageRule?: 'AND' | 'OR';
  /** Whether some of the people are of these ages, or everybody. */
  agePeopleRule?: 'INCLUDE' | 'ALL';
  minAge?: number;
  maxAge?: number;
  minPeople?: number;
  maxPeople?: number;
}
