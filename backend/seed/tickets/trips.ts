/*
 * Keeps a member's trips in step with the tickets in their orders. A ticket becomes a trip when
 * the passenger's document is one of the given certificates. Saving a document runs the same step
 * over all stored orders, and removing one filters its trips out again. Trips and tickets hold no
 * reference to each other, so they are paired by ticket number and flight number each time.
 */
import type { TripCouponStatus } from '@/services/types/flight/trips';
import type { FlightsAccount } from '../flights';
import { findDepartures } from '../flights/journeys';
import { type BookedTrip, isOver, toTrip } from '../flights/trips';
import type { TicketsAccount } from '.';
import { pnrOf } from './payments';
import { type BookedTicket, journeyOf, type TicketOrder } from './records';
import { cabinOf } from './seats';

const nextFirst = (one: BookedTrip, other: BookedTrip) =>
  isOver(one) - isOver(other) || one.departsAt - other.departsAt;

/**
 * A status without an entry becomes 'O' on a new trip, while an existing trip keeps the status it
 * had.
 */
const STATUS: Partial<Record<string, TripCouponStatus>> = {
  'OPEN FOR USE': 'O',
  'CHECKED IN': 'C',
  USED: 'F',
  REFUNDED: 'R',
  EXCHANGED: 'E',
};

/**
 * Trips store the ticket number without its hyphen and the flight number without its prefix, so a
 * trip with flight 5103 matches a ticket for QZ5103. A ticket without a number matches no trip.
 */
const matchesTicket = (trip: BookedTrip, { ticketNo, flightNo }: BookedTicket) =>
  trip.ticketNo === ticketNo?.replace('-', '') && `QZ${trip.flightNo}` === flightNo;

type Document = { certificateNo?: string };

/** Adds tickets to the member's trips if their document is one that the member saved. */
export function addTrips({ trips }: FlightsAccount, order: TicketOrder, certificates: Document[]) {
  for (const { passengerInfo, tickets } of order.passengers) {
    const { docId } = passengerInfo.documentInfo ?? {};
    if (!docId || !certificates.some(({ certificateNo }) => certificateNo === docId)) continue;
    for (const ticket of tickets) {
      const [departure] = findDepartures(journeyOf(order, ticket)?.flightInfoKey);
      if (!ticket.ticketNo || departure?.carrier !== 'QZ') continue;
      // Makes repeated calls harmless: findTrips goes through old orders again, and their trips
      // may already be listed.
      if ([...trips.upcoming, ...trips.past].some(trip => matchesTicket(trip, ticket))) continue;
      const { price = 0, yq = 0, tax = 0 } = ticket.salePrice ?? {};
      const trip = toTrip(departure, {
        ticketNo: ticket.ticketNo.replace('-', ''),
        pnrCode: pnrOf(order),
        travellerName: passengerInfo.fullname ?? '',
        status: STATUS[ticket.ticketStatus ?? ''] ?? 'O',
        cabin: cabinOf(ticket),
        fare: price,
        tax: yq + tax,
      });
      // Only used tickets count as past here. Refunded and exchanged ones go to the upcoming list.
      if (trip.status === 'F') trips.past.push(trip);
      else trips.upcoming.push(trip);
    }
  }
  trips.upcoming.sort(nextFirst);
  trips.past.sort((one, other) => other.departsAt - one.departsAt);
}

/** Adds earlier bookings for a newly saved document. */
export function findTrips(account: FlightsAccount & TicketsAccount, certificate: Document) {
  for (const order of account.ticketOrders) addTrips(account, order, [certificate]);
}

/** Removes the bookings of a document that the member no longer saves. */
export function dropTrips(
  { trips, ticketOrders, certificates }: FlightsAccount & TicketsAccount,
  certificateNo?: string,
) {
  // The certificate must already be gone from the account when this runs, otherwise its trips
  // stay.
  if (certificates.some(saved => saved.certificateNo === certificateNo)) return;
  const tickets = ticketOrders
    .flatMap(({ passengers }) => passengers)
    .filter(({ passengerInfo }) => passengerInfo.documentInfo?.docId === certificateNo)
    .flatMap(passenger => passenger.tickets);
  const isOther = (trip: BookedTrip) => !tickets.some(ticket => matchesTicket(trip, ticket));
  trips.upcoming = trips.upcoming.filter(isOther);
  trips.past = trips.past.filter(isOther);
}

/** Updates the member's trips after a ticket changed. */
export function updateTrips({ trips }: FlightsAccount, ticket: BookedTicket) {
  for (const trip of trips.upcoming) {
    if (matchesTicket(trip, ticket)) trip.status = STATUS[ticket.ticketStatus ?? ''] ?? trip.status;
  }
  trips.upcoming.sort(nextFirst);
}
