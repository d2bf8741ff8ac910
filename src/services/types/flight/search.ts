import type { ExtraType } from '../codes';
import type { Id } from '../query';
import type { AnclProduct } from './ancillaries';
import type { JourneyPriceInfo } from './booking';
import type { SeatMap, SeatPriceTier } from './seats';

/** Dates are "yyyy-MM-dd", `org` and `dst` are city codes. */
export interface PriceCalendarQuery {
  startDate: string;
  endDate: string;
  tripType: 'OW';
  org: string;
  dst: string;
  /** "I" for an international flight. */
  flyType?: 'I';
  ticketType?: string;
  promoCodes?: string[];
}

/** Days without a fare are missing. */
export interface PriceCalendarDay {
  depDate: string;
  minPrice?: number;
}

/**
 * Type of a search. "memberActive" is the standard one, "POLICE" is for disabled soldiers and police officers,
 * "UPGRADE" for veterans, and "QYZK" for regional discounts.
 */
export type TicketType = 'memberActive' | 'NORMAL' | 'POLICE' | 'UPGRADE' | 'QYZK';
export type TripType = 'OW' | 'RT';
export type CabinClass = 'Y' | 'W' | 'C';
export type Direction = 'go' | 'back';

export interface FlightQueryParams {
  depDate: string;
  backDate: string | null;
  tripType: TripType;
  /** City code, or airport code if `orgIsAirport` or `dstIsAirport` is set. */
  org: string;
  dst: string;
  orgCity?: string;
  dstCity?: string;
  orgIsAirport: boolean;
  dstIsAirport: boolean;
  adult: number;
  child: number;
  infant: number;
  /** A new search that clears the chosen flights and fares. */
  refreshDetail: boolean;
  ticketType: Exclude<TicketType, 'NORMAL'> | null;
  promoCodes: string[];
  flyType: 'I' | null;
  cabinClass?: CabinClass;
}

export interface FlightSearchResult {
  /** Starts with "I_" for an international search. */
  shoppingKey?: string;
  goJourney: FlightJourney[];
  backJourney: FlightJourney[];
}

/** A flight in the search result, or the first leg of a connection. The detail request adds its fares. */
export interface FlightJourney {
  flightInfoKey: string;
  flightNo: string;
  /** Flight number of the operating airline, if it is another one. */
  realFlightNo?: string;
  /** "QZ" is this airline, "DQ" its parent company. */
  airlineCode: string;
  airlineName?: string;
  realAirlineCode?: string;
  realAirlineName?: string;
  planeType?: string;
  orgAirport: { airportName?: string; cityName?: string; cityCode?: string };
  dstAirport: { airportName?: string; cityName?: string; cityCode?: string };
  /** "--" if unknown. */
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
  /** Priced per seat. */
  onePrice?: boolean;
  /** Lists the seat prices like normal fares. */
  closeOnePrice?: boolean;
  vip?: boolean;
  sendmeal?: boolean;
  /** Codes, as an array or a text. */
  productTags?: string | string[];
  productTagList?: { tag?: string; image?: string }[];
  lowCabinClass?: CabinClass;
  isCn?: boolean;
  showWait?: boolean;
  /** A letter in `quantity` means that many seats are left. */
  cabins?: { code: string; quantity: string }[];
  cabinClassPrices?: { cabinClass?: CabinClass; value?: CabinClass; cabinClassName?: string }[];
  /** Cabin class of `brands`. Set by the app when it requests them. */
  cabinClass?: CabinClass;
  brands?: FlightBrand[];
  journeys?: FareJourney[];
}

/** A promotion of a flight, its normal fares or its sale per seat. Contains fares or further groups. */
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
  /** Fuel surcharge. For an international fare, all taxes. */
  yq?: number;
  tax?: number;
  /** For a change: price difference and fee. */
  changePrice?: number;
  changeFee?: number;
}

export interface RefundFeeItem {
  /** 0 is a refund, 1 a change, 2 an endorsement rule. */
  type: number;
  /** Id of a time range. Entries of the same range are adjacent. */
  timeType?: string;
  /** Text for the time range. */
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
  /** "DB" is a package of several products. */
  productType?: ExtraType | 'DB';
  h5Id?: number | string;
  productImg?: string;
  cabinTag?: string;
  subProducts?: { productType?: ExtraType }[];
}

/** A fare of a flight. The booking request contains it unchanged. */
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
  /** Total cost for an adult of changing to this fare. */
  changePrice?: number;
  /** Notice about the fare. */
  tip?: string;
  /** "A" for many, or a number. */
  remaindNum?: string;
  point?: number;
  /** The position has a meaning. Empty if the fare lacks that benefit. */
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
    /** "KG" for `unit` kilograms, otherwise a number of pieces. */
    bagUnit?: 'KG' | 'PC';
    unit?: number;
    shortDesc?: string;
    detailDesc?: string;
  };
  anclProducts?: AnclProduct[];
  packageProducts?: PackageProduct[];
  /** If it contains "LEVEL:1", only verified members can buy the fare. */
  userLevel?: string;
  isInter?: boolean;
  joinPrice?: boolean;
  seatProductCode?: string;
  onePrice?: boolean;
  closeOnePrice?: boolean;
  seatSaleRule?: string;
  cabinClassTitle?: string;
  /** Set by the app for the chosen fare. */
  isDQ?: boolean;
  /** The same for all fares, also of direct flights. */
  pathType?: 'transfer';
  tripType?: TripType;
}

/** Reason why a fare can't be booked. */
export interface PromoRule {
  /** Contains the promotion codes of these fares. */
  promoCode: string;
  desc?: string;
  url?: string;
  button?: string;
}

/** Id of a flight in a search result. */
export interface FlightKey {
  shoppingKey?: string;
  flightInfoKey?: string;
}

export interface FlightDetailQuery extends FlightKey {
  cabinClass?: CabinClass;
  promoCodes?: string[];
  showCouponPrice?: boolean;
  vip?: boolean;
  /** Chosen outbound fare, when requesting the return flight. */
  goPricePointUUID?: string;
  /** For the return flight. */
  back?: boolean;
  ticketType?: TicketType;
  /** The flight is paid with a product. */
  blindBox?: boolean;
  /** Booking classes of the product, separated by ",". */
  cabin?: string;
}

export interface CabinPriceQuery extends FlightKey {
  flightNo?: string;
  onlyPrice?: boolean;
  cabinClass?: string;
  goPricePointUUID?: string;
  /** The following fields are for a change. */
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

/** Who can buy a fare. */
export interface SaleRule {
  saleAgeRuleList?: SaleAgeRule[];
  saleUserRule?: SaleUserRule | null;
}

export interface SaleUserRule {
  /** "Y" applies the minimum and maximum. */
  peopleLimit?: 'Y' | 'N';
  minPeople?: number;
  maxPeople?: number;
  /** "Y" if the member must be one of the passengers. */
  isIncludeSelf?: 'Y' | 'N';
}

export interface SaleAgeRule {
  /** How to combine it with the rules before it. */
  ageRule?: 'AND' | 'OR';
  /** Whether some or all passengers must be of this age. */
  agePeopleRule?: 'INCLUDE' | 'ALL';
  minAge?: number;
  maxAge?: number;
  minPeople?: number;
  maxPeople?: number;
}
