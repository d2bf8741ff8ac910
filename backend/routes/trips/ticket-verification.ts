import type { CouponState } from '@/services/types/codes';
import type { Backend } from '../../answers';
import { findFlight } from '../../seed/flights/network';
import { findPastTrips, findTickets, toTripTicket } from '../tickets/issued';

/** The ticketing system has two names for this status. */
const toStatusName = (status?: CouponState) => (status === 'USED' ? 'USEDFLOWN' : status);

/** Checks whether a ticket is genuine, by its number and passenger. */
export function ticketVerificationRoutes({ answer, world }: Backend) {
  answer('POST /api/tkt/xbe/trip/check', ({ payload: { ticketNo, passengerName } }) => {
    if (!ticketNo || !passengerName) return undefined;
    const wish = { ticketNo, passengerName };
    const [issued] = findTickets(world, wish);
    const [ticket] = issued ? [toTripTicket(issued)] : findPastTrips(world, wish);
    return (
      ticket && {
        ticketNo: ticket.ticketNo,
        status: toStatusName(ticket.status),
        flights: ticket.flights?.map(flight => ({
          ...flight,
          flightTime: findFlight(flight.flightNo ?? '')?.minutes,
        })),
      }
    );
  });
}
