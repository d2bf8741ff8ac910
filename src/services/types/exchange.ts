import type { Id } from './query';
import type { OfOrder } from './trade/orders';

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
