/** What opens the ticket behind a link. */
export interface TicketInfoQuery {
  /** The last six characters of the document that the ticket was booked with. */
  idCardSuffix: string;
  link: string;
}

/** One flight of the ticket. All are texts to be shown as they come. */
export interface TicketSegmentInfo {
  chineseName?: string;
  idNumber?: string;
  passengerTypeDesc?: string;
  ticketNumber: string;
  carrier?: string;
  /** Without the carrier. */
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
  /** As a `TripCouponStatus`, in capitals or not. */
  couponStatus?: string;
  couponStatusDesc?: string;
  /** Of the check-in. */
  statusDesc?: string;
  /** "????" when unknown, as may be the gate and the place in the queue. */
  seatNumber?: string;
  gateNumber?: string;
  sequence?: string;
  destPicUrl?: string;
  destContentUrl?: string;
}
