import type { Id } from '../query';
import type { FlightJourney, FlightKey } from './search';

/** Whom a change is for. */
interface Change {
  orderNo?: string;
  passengerIds: Id[];
  /** The airline is the reason. */
  passive: boolean;
}

/** Another day for a flight of an order, whose id it names. Places are codes of cities. */
interface ChangedFlight {
  org?: string;
  dst?: string;
  depDate: string;
  orgIsAirport: false;
  dstIsAirport: false;
  flightId?: Id;
}

/** Days are "yyyy-MM-dd". The flight's `depDate` is when it was booked for. */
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
  /** Their lowest price is what the change costs an adult. */
  journeys?: FlightJourney[];
}

export interface ChangeDetailQuery extends Change {
  flights: [FlightKey & { flightId?: Id }];
}

/** The new flight with its fares, and the id of the one that is left. */
export interface ChangeDetail {
  journey?: FlightJourney;
  flightId?: Id;
  /** Stands here or beside the answer's payload. */
  tip?: string;
}

export interface ChangeSubmission {
  /** Their ids. */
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
