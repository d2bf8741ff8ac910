import type { CouponState } from '../codes';
import type { TripFlight } from './trips';

export interface TicketCheck {
  ticketNo?: string;
  passengerName?: string;
}

/** A ticket that is genuine. Without a number there is none. */
export interface VerifiedTicket {
  ticketNo?: string;
  /** "OPEN FOR USE" and others. */
  status?: CouponState;
  flights?: VerifiedFlight[];
}

export interface VerifiedFlight extends Omit<TripFlight, 'flightTime'> {
  /** Minutes. */
  flightTime?: number;
}
