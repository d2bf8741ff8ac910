export interface TicketInfoQuery {
  /** Last six characters of the ID document that the ticket was booked with. */
  idCardSuffix: string;
  link: string;
}

/** A flight of the ticket. All texts are already formatted. */
export interface TicketSegmentInfo {
  chineseName?: string;
  idNumber?: string;
  passengerTypeDesc?: string;
  ticketNumber: string;
  carrier?: string;
  /** Without the airline code. */
  flightNumber?: string;
  /** "yyyy-MM-dd" */
  flightDate?: string;
  departureTime?: string;
  arrivedTime?: string;
  departureAirport?: string;
  arrivedAirport?: string;
  departureCode?: string;
  arrivedCode?: string;
  totalTime?: string;
  stopOverCitys?: string[];
  /** A `TripCouponStatus`, in upper or lower case. */
  couponStatus?: string;
  couponStatusDesc?: string;
  /** Check-in status. */
  statusDesc?: string;
  /** "????" if unknown, like `gateNumber` and `sequence`. */
  seatNumber?: string;
  gateNumber?: string;
  sequence?: string;
  destPicUrl?: string;
  destContentUrl?: string;
}
