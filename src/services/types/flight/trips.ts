import type { CouponState, PassengerType } from '../codes';
/** A traveller's ticket, found by its number or an ID document. */
export interface TripTicket {
  ticketNo: string;
  passengerName?: string;
  passengerType?: PassengerType;
  pnrCode?: string;
  fare?: number;
  tax?: number;
  totalCashPaid?: number;
  status?: CouponState;
  /** Which extras can be bought, and the reason if not. */
  buyMeal?: boolean;
  mealMessage?: string;
  buyLuggage?: boolean;
  luggageMessage?: string;
  /** Same for a waitlisted upgrade (JH) and an upgrade at the gate (DJK). The back end uses this spelling. */
  updagradeJH?: boolean;
  updagradeJHMessage?: string;
  updagradeDJK?: boolean;
  updagradeDJKMessage?: string;
  /** All flights of the ticket, including past ones. */
  flights?: TripFlight[];
  backJourneys?: TripFlight[];
}

/** Baggage of a ticket on one flight. */
export interface TicketBaggage {
  /** Whether baggage can be added, and the reason if not. */
  buyLuggage?: boolean;
  luggageMessage?: string;
  /** Free allowance, in pieces or kilograms. */
  baggagePiece?: number;
  baggageWeight?: number;
}

export interface TripFlight extends TicketBaggage {
  flightNo?: string;
  segmentStatus?: CouponState;
  orgAirport?: { airportCode?: string; airportName?: string; cityName?: string };
  dstAirport?: { airportCode?: string; airportName?: string; cityName?: string };
  /** Dates are "yyyy-MM-dd", times "HH:mm". */
  departDate?: string;
  departTime?: string;
  arrivalDate?: string;
  arrivalTime?: string;
  /** "--" if unknown. */
  depTerminal?: string;
  arrTerminal?: string;
  flightTime?: string;
  /** Place of a stopover, 0 for none. */
  stop?: number | string;
  planeType?: string;
  cabinCode?: string;
  ckiCounter?: string;
  boardingGate?: string;
  carousel?: string;
}

export interface TripQuery {
  passengerName?: string;
  flightNo?: string;
  ticketNo?: string;
  /** Replaces the ticket number, with the type "NI": number of a Chinese ID card. */
  docID?: string;
  docType?: 'NI';
}

export type FlightStatusQuery = { flyDate: string } & (
  | { flightNo: string }
  | { depApt: string; arrApt: string }
);

/** Ticketed, checked in, doors closed, arrived, refunded, void, changed. */
export type TripCouponStatus = 'O' | 'C' | 'L' | 'F' | 'R' | 'V' | 'E';
export type TripListType = 'UPCOMING' | 'HISTORY';

/** A booked flight in the trip tab. */
export interface TripRecord {
  /** Followed by one extra character, unless it contains a "-". */
  ticketNo: string;
  airlineCode?: string;
  /** Without the airline code. */
  flightNo?: string;
  departDate?: string;
  departTime?: string;
  arrivalTime?: string;
  orgAirportName?: string;
  dstAirportName?: string;
  couponStatus?: TripCouponStatus;
  travellerName?: string;
  /** "--" if unknown. */
  depTerminal?: string;
  arrTerminal?: string;
  flightTime?: string;
}
