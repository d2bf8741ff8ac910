import type { Backend } from '../../answers';
import { noteFound } from './found';
import { findPastTrips, findTickets, toTripTicket } from './issued';

/** Finds tickets for people who know the passenger's name, and the ticket's number or the identity card. */
export function lookupRoutes({ answer, world }: Backend) {
  answer(['POST /api/tkt/xbe/trip/list', 'POST /api/tkt/xbe/trip/listDiv'], ({ payload, c }) => {
    if (!payload.passengerName) return [];
    const issued = findTickets(world, payload);
    noteFound(c, world, issued);
    return issued.length ? issued.map(toTripTicket) : findPastTrips(world, payload);
  });
}
