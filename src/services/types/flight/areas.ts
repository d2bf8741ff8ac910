export interface FlightCity {
  cityCode: string;
  cityCName?: string;
  cityPinyin?: string;
  /** The first letters of the romanised name. */
  cityJianpin?: string;
  countryCode?: string;
  countryCName?: string;
  /** Set where an airport was chosen, whose code then stands for the city's. */
  isAirport?: boolean;
  /** Its city, then. */
  ofCity?: string;
}

export interface Airport {
  airportCode: string;
  airportName?: string;
  airportNameShort?: string;
  cityCode?: string;
  cityName?: string;
  cityPinyin?: string;
  cityJianpin?: string;
  countryCode?: string;
  countryName?: string;
}

export interface AreaQuery {
  countryCode?: string;
  shipFlag?: boolean;
  hotFlag?: boolean;
}
