/*
 * Answers the trip list by picking the account's past or upcoming trips, bringing them up to date
 * with tripsNow on each request, and turning each into the record that the client expects.
 */
import type { TripRecord } from '@/services/types/flight/trips';
import type { Backend } from '../../answers';
import { type BookedTrip, hoursAndMinutes, tripsNow } from '../../seed/flights/trips';

/**
 * Flattens the two airports into separate fields. Only their names have an English version, so
 * english holds nothing else.
 */
const toRecord = ({ org, dst, ...trip }: BookedTrip): TripRecord & { english: Partial<TripRecord> } => ({
  // The last digit is the flight's position in the ticket.
  ticketNo: `${trip.ticketNo}1`,
  airlineCode: 'QZ',
  flightNo: trip.flightNo,
  departDate: trip.departDate,
  departTime: trip.departTime,
  arrivalTime: trip.arrivalTime,
  orgAirportName: org.airportName,
  dstAirportName: dst.airportName,
  couponStatus: trip.status,
  travellerName: trip.travellerName,
  depTerminal: org.terminal,
  arrTerminal: dst.terminal,
  flightTime: hoursAndMinutes(trip.minutes),
  english: { orgAirportName: org.english.airportName, dstAirportName: dst.english.airportName },
});

export function tripRoutes({ answerUser }: Backend) {
  // Only 'HISTORY' selects past trips; any other status, or none, gives the upcoming ones.
  answerUser('POST /api/tkt/xbe/itinerary/trip/list', ({ account, payload }) =>
    tripsNow(account.trips[payload.couponStatus === 'HISTORY' ? 'past' : 'upcoming']).map(toRecord),
  );
}
