import type { FlightsAccount } from '../flights';
import { findDepartures } from '../flights/journeys';
import { type BookedTrip, toTrip } from '../flights/trips';
import type { TicketOrder } from './orders';
import { pnrOf } from './payments';

const isOver = ({ status }: BookedTrip) => 'FRVE'.includes(status);

/** The member's own tickets are among the trips, known by the documents that the member has saved. */
export function addTrips({ trips, certificates }: FlightsAccount, order: TicketOrder) {
  for (const { passengerInfo, tickets } of order.passengers) {
    const { docId } = passengerInfo.documentInfo ?? {};
    if (!certificates.some(({ certificateNo }) => certificateNo === docId)) continue;
    for (const { flightNo, ticketNo, salePrice } of tickets) {
      const leg = [...order.goJourneys, ...order.backJourneys].find(each => each.flightNo === flightNo);
      const [departure] = findDepartures(leg?.flightInfoKey);
      if (!ticketNo || departure?.carrier !== 'QZ') continue;
      const trip = toTrip(departure, {
        ticketNo: ticketNo.replace('-', ''),
        pnrCode: pnrOf(order),
        travellerName: passengerInfo.fullname ?? '',
        status: 'O',
        fare: salePrice?.price ?? 0,
      });
      const next = trips.upcoming.findIndex(each => isOver(each) || each.departsAt > trip.departsAt);
      trips.upcoming.splice(next < 0 ? trips.upcoming.length : next, 0, trip);
    }
  }
}
