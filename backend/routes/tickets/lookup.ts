import type { Backend } from '../../answers';
import { rememberFound } from './found';
import { findPastTrips, findTickets, toTripTicket } from './issued';

/** Finds tickets by passenger name and the number of the ticket or of a document. */
export function lookupRoutes({ answer, world }: Backend) {
  answer(['POST /api/tkt/xbe/trip/list', 'POST /api/tkt/xbe/trip/listDiv'], ({ payload, c }) => {
    if (!payload.passengerName) return [];
    const { ticketNo, docID = ticketNo } = payload;
    const found = findTickets(world, payload);
    // The app sends passport numbers as `ticketNo`.
    const issued = found.length ? found : findTickets(world, { ...payload, docID });
    rememberFound(c, world, issued);
    return issued.length ? issued.map(toTripTicket) : findPastTrips(world, payload);
  });
}
