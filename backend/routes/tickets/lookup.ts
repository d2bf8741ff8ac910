import type { Backend } from '../../answers';
import { noteFound } from './found';
import { findPastTrips, findTickets, toTripTicket } from './issued';

/** Finds tickets for people who know the passenger's name, and the number of the ticket or of a document. */
export function lookupRoutes({ answer, world }: Backend) {
  answer(['POST /api/tkt/xbe/trip/list', 'POST /api/tkt/xbe/trip/listDiv'], ({ payload, c }) => {
    if (!payload.passengerName) return [];
    const { ticketNo, docID = ticketNo } = payload;
    const known = findTickets(world, payload);
    // The app sends the number of a passport as that of a ticket.
    const issued = known.length ? known : findTickets(world, { ...payload, docID });
    noteFound(c, world, issued);
    return issued.length ? issued.map(toTripTicket) : findPastTrips(world, payload);
  });
}
