interface StatusPlace {
  airportName: string;
}

/** Status of a flight on one day. Times are local to the airport, without a zone: "2026-07-31T08:05:00". */
export interface FlightStatusRecord {
  /** Without the airline code. */
  flightNo?: string;
  planeType?: string;
  org?: StatusPlace;
  dst?: StatusPlace;
  planDepTime?: string;
  planArrTime?: string;
  expectedDeptTime?: string;
  expectedArrTime?: string;
  realDepTime?: string;
  realArrTime?: string;
  /** "--" if unknown. */
  deptTerminal?: string;
  arrTerminal?: string;
  /** Formatted duration. */
  flyTime?: string;
  /** "未起飞", "已到达" and others. Chinese in all languages. */
  status?: string;
  /** Separated by "、". */
  checkinCounter?: string;
  boardIngGate?: string;
  /** Start of boarding, "HH:mm". */
  checkInTime?: string;
  baggageCarousel?: string;
  /** Registration of the aircraft. */
  tailNo?: string;
  /** 1 if available, 0 if not. */
  wifi?: number;
  power?: number;
  entertainment?: number;
}

/** Status of the same flight from another source. */
export interface ExternalStatusRecord extends FlightStatusRecord {
  alternateAirport?: string;
  /** After a diversion or a return. */
  deptAlternateTime?: string;
  destAlternateTime?: string;
}
