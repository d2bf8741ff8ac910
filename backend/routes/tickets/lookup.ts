import type { Backend } from '../../answers';
import { findPastTrips, findTickets, toTripTicket } from './issued';

/** Finds tickets for who knows their number, or their passenger's identity card. */
export function lookupRoutes({ answer, world }: Backend) {
  answer(['POST /api/tkt/xbe/trip/list', 'POST /api/tkt/xbe/trip/listDiv'], ({ payload }) => {
    const issued = findTickets(world, payload);
    return issued.length ? issued.map(toTripTicket) : findPastTrips(world, payload);
  });
}
