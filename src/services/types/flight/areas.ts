export interface FlightCity {
  cityCode: string;
  cityCName?: string;
  cityPinyin?: string;
  /** Initials of the name in pinyin. */
  cityJianpin?: string;
  countryCode?: string;
  countryCName?: string;
  /** Set if an airport was chosen. Then `cityCode` is the airport's code. */
  isAirport?: boolean;
  /** City of the chosen airport. */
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
