import type { CouponState, PassengerType } from '../codes';
/** A ticket of the traveller, found by its number or by a document. */
export interface TripTicket {
  ticketNo: string;
  passengerName?: string;
  passengerType?: PassengerType;
  pnrCode?: string;
  fare?: number;
  tax?: number;
  totalCashPaid?: number;
  status?: CouponState;
  /** What can be bought for it, and else the reason. */
  buyMeal?: boolean;
  mealMessage?: string;
  buyLuggage?: boolean;
  luggageMessage?: string;
  /** The same for an upgrade that may come true, and for one at the gate. The back end spells them so. */
  updagradeJH?: boolean;
  updagradeJHMessage?: string;
  updagradeDJK?: boolean;
  updagradeDJKMessage?: string;
  /** All flights of the ticket, also those that were flown. */
  flights?: TripFlight[];
  backJourneys?: TripFlight[];
}

/** What a ticket says of baggage on its flight. */
export interface TicketBaggage {
  /** Whether more can be bought, and else the reason. */
  buyLuggage?: boolean;
  luggageMessage?: string;
  /** What is free, in pieces or in kilograms. */
  baggagePiece?: number;
  baggageWeight?: number;
}

export interface TripFlight extends TicketBaggage {
  flightNo?: string;
  /** "OPEN", "OPEN FOR USE", "CHECKED IN" and others. */
  segmentStatus?: CouponState;
  orgAirport?: { airportCode?: string; airportName?: string; cityName?: string };
  dstAirport?: { airportCode?: string; airportName?: string; cityName?: string };
  /** Days are "yyyy-MM-dd", times "HH:mm". */
  departDate?: string;
  departTime?: string;
  arrivalDate?: string;
  arrivalTime?: string;
  /** "--" when unknown. */
  depTerminal?: string;
  arrTerminal?: string;
  flightTime?: string;
  /** Where it lands on the way. 0 for nowhere. */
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
  /** In place of the ticket's number, with the type "NI": an identity card. */
  docID?: string;
  docType?: 'NI';
}

export type FlightStatusQuery = { flyDate: string } & (
  | { flightNo: string }
  | { depApt: string; arrApt: string }
);

/** How far a trip has got: ticketed, checked in, doors closed, arrived; refunded, void, rescheduled. */
export type TripCouponStatus = 'O' | 'C' | 'L' | 'F' | 'R' | 'V' | 'E';
export type TripListType = 'UPCOMING' | 'HISTORY';

/** A booked flight of the user, as the trip tab lists it. */
export interface TripRecord {
  /** With one character behind the number itself, unless there is a "-" in it. */
  ticketNo: string;
  airlineCode?: string;
  /** Without the carrier. */
  flightNo?: string;
  departDate?: string;
  departTime?: string;
  arrivalTime?: string;
  orgAirportName?: string;
  dstAirportName?: string;
  couponStatus?: TripCouponStatus;
  travellerName?: string;
  /** "--" when unknown. */
  depTerminal?: string;
  arrTerminal?: string;
  flightTime?: string;
}
