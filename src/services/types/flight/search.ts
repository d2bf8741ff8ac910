import type { FlightCity } from './areas';

/** Dates are "yyyy-MM-dd". */
export interface PriceCalendarQuery {
  startDate: string;
  endDate: string;
  tripType: 'OW';
  org: FlightCity;
  dst: FlightCity;
  /** "I" for a flight from or to another country. */
  flyType?: 'I';
  ticketType?: string;
  promoCodes?: string[];
}

export interface PriceCalendarDay {
  depDate: string;
  minPrice?: number;
}

/** Names one flight of a search answer. */
export interface FlightKey {
  shoppingKey?: string;
  flightInfoKey?: string;
}

export interface FlightDetailQuery extends FlightKey {
  /** The return flight. */
  back?: boolean;
  ticketType?: string;
  blindBox?: boolean;
  promoCodes?: string[];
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
  passengerIds?: (number | string)[];
  flightId?: number | string;
  passive?: boolean;
}

export interface SeatMapQuery extends FlightKey {
  flightNo?: string;
  cabinClass?: string;
  pricePointUUID?: string;
}

export interface FareCheck {
  shoppingKey?: string;
  goPriceInfo: unknown;
  backPriceInfo?: unknown;
}

/** Who may buy a fare. */
export interface SaleRule {
  saleAgeRuleList?: unknown[];
  saleUserRule?: unknown;
}
