import type { Id } from '../query';
import type { FlightJourney, FlightKey } from './search';

interface Change {
  orderNo?: string;
  passengerIds: Id[];
  /** The airline caused the change. */
  passive: boolean;
}

/** The new date of a flight in an order. `org` and `dst` are city codes. */
interface ChangedFlight {
  org?: string;
  dst?: string;
  depDate: string;
  orgIsAirport: false;
  dstIsAirport: false;
  flightId?: Id;
}

/** Dates are "yyyy-MM-dd". The `depDate` of the flight is its old date. */
export interface ChangeCalendarQuery extends Change {
  startDate: string;
  endDate: string;
  flight: ChangedFlight;
}

export interface ChangeFlightQuery extends Change {
  flights: [ChangedFlight];
}

export interface ChangeFlights {
  shoppingKey?: string;
  /** The lowest price of a flight is the cost of the change for an adult. */
  journeys?: FlightJourney[];
}

export interface ChangeDetailQuery extends Change {
  flights: [FlightKey & { flightId?: Id }];
}

/** The new flight with its fares, and the id of the old one. */
export interface ChangeDetail {
  journey?: FlightJourney;
  flightId?: Id;
  /** Can also be next to the payload. */
  tip?: string;
}

export interface ChangeSubmission {
  /** Passenger ids. */
  passengers: Id[];
  orderNo?: string;
  totalPrice: number;
  passive: boolean;
  flights: [
    FlightKey & {
      pricePointUUID?: string;
      flightId?: Id;
      priceInfo: { passengerId?: Id; seatProductCode?: string }[];
    },
  ];
}
