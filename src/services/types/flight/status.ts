interface StatusPlace {
  airportName: string;
}

/** A flight on one day. Times are the airports' own, without a zone: "2026-07-31T08:05:00". */
export interface FlightStatusRecord {
  /** Without the carrier. */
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
  /** "--" when there is none. */
  deptTerminal?: string;
  arrTerminal?: string;
  /** A duration in words. */
  flyTime?: string;
  /** "未起飞", "已到达" and others, in every language. */
  status?: string;
  /** Several are joined by "、". */
  checkinCounter?: string;
  boardIngGate?: string;
  /** When boarding begins, "HH:mm". */
  checkInTime?: string;
  baggageCarousel?: string;
  /** The aircraft's registration. */
  tailNo?: string;
  /** 1 is on board, 0 is not. */
  wifi?: number;
  power?: number;
  entertainment?: number;
}

/** The same flight as another source knows it. */
export interface ExternalStatusRecord extends FlightStatusRecord {
  alternateAirport?: string;
  /** After a diversion or a return. */
  deptAlternateTime?: string;
  destAlternateTime?: string;
}
