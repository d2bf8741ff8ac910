import type { CouponState } from '../codes';
import type { TripFlight } from './trips';

export interface TicketCheck {
  ticketNo?: string;
  passengerName?: string;
}

/** Result of a ticket check. Without a number, the ticket is invalid. */
export interface VerifiedTicket {
  ticketNo?: string;
  status?: CouponState;
  flights?: VerifiedFlight[];
}

export interface VerifiedFlight extends Omit<TripFlight, 'flightTime'> {
  /** In minutes. */
  flightTime?: number;
}
