import type { AnclProduct } from '@/services/types/flight/ancillaries';
import type { TripRecord } from '@/services/types/flight/trips';
import type { Backend } from '../../answers';
import { isInternational } from '../../seed/flights/brands';
import { baggageOf, MEALS, ORDER_EXTRAS } from '../../seed/flights/extras';
import { findDepartures } from '../../seed/flights/journeys';
import type { BookedTrip } from '../../seed/flights/trips';
import { offerExtras } from '../../seed/tickets/orders';
import type { World } from '../../world';

const HOUR = 3600_000;
const AIRLINE = 'QZ';
const TICKET_STATUS: Record<BookedTrip['status'], string> = {
  O: 'OPEN FOR USE',
  C: 'CHECKED IN',
  L: 'BOARDING',
  F: 'USEDFLOWN',
  R: 'REFUNDED',
  V: 'VOID',
  E: 'EXCHANGED',
};

const hoursAndMinutes = (minutes: number) =>
  [Math.floor(minutes / 60) && `${Math.floor(minutes / 60)}h`, minutes % 60 && `${minutes % 60}m`]
    .filter(Boolean)
    .join('');

const toRecord = ({ org, dst, ...trip }: BookedTrip): TripRecord & { english: Partial<TripRecord> } => ({
  // Behind the number stands which flight of the ticket it is.
  ticketNo: `${trip.ticketNo}1`,
  airlineCode: AIRLINE,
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

const withDash = (ticketNo: string) => `${ticketNo.slice(0, 3)}-${ticketNo.slice(3)}`;

const toFlight = ({ org, dst, ...trip }: BookedTrip) => ({
  flightNo: AIRLINE + trip.flightNo,
  segmentStatus: TICKET_STATUS[trip.status],
  orgAirport: org,
  dstAirport: dst,
  departDate: trip.departDate,
  flightTime: hoursAndMinutes(trip.minutes),
  planeType: trip.planeType,
  cabinCode: 'Y',
  baggagePiece: 1,
  baggageWeight: 20,
  ckiCounter: 'F12',
  boardingGate: '21',
  carousel: '6',
});

/** Finds a ticket by its number as any service writes it: with a dash, or with the flight's place behind it. */
function findTrips(world: World, ticketNo = '', name = '') {
  const number = ticketNo.replace(/\D/g, '').slice(0, 13);
  return world.accounts
    .flatMap(({ trips }) => [...trips.upcoming, ...trips.past])
    .filter(trip => trip.ticketNo === number && (!name || trip.travellerName === name));
}

export function tripRoutes({ answer, answerUser, world }: Backend) {
  answerUser('POST /api/tkt/xbe/itinerary/trip/list', ({ account, payload }) =>
    account.trips[payload.couponStatus === 'HISTORY' ? 'past' : 'upcoming'].map(toRecord),
  );

  answer('POST /api/tkt/xbe/trip/list', ({ payload: { ticketNo, passengerName } }) =>
    findTrips(world, ticketNo, passengerName).map(trip => ({
      ticketNo: withDash(trip.ticketNo),
      passengerName: trip.travellerName,
      passengerType: 'ADT',
      pnrCode: trip.pnrCode,
      fare: trip.fare,
      tax: 50,
      status: TICKET_STATUS[trip.status],
      buyMeal: trip.status === 'O',
      buyLuggage: trip.status === 'O',
      flights: [toFlight(trip)],
    })),
  );

  answer('POST /api/tkt/cki/seglist', ({ payload: { idNo, name } }) => ({
    tickets: findTrips(world, idNo, name).map(trip => {
      const hoursLeft = (trip.departsAt - Date.now()) / HOUR;
      return {
        ticketNo: withDash(trip.ticketNo),
        status: TICKET_STATUS[trip.status],
        canCki: 'OC'.includes(trip.status) && hoursLeft > 0.75 && hoursLeft < 48,
        msg: '网上值机在起飞前48小时至45分钟之间开放',
        english: { msg: 'Online check-in is open from 48 hours to 45 minutes before take-off' },
        ticketPrice: trip.fare,
        flyDate: trip.departDate,
        flightInfo: {
          ...toFlight(trip),
          airlineCode: AIRLINE,
          departTime: trip.departTime,
          arrivalDate: trip.departDate,
          arrivalTime: trip.arrivalTime,
        },
      };
    }),
  }));

  answer('POST /api/tkt/xbe/ancl/search', ({ payload, account }) => {
    if ('flightInfos' in payload) {
      // The parent carrier sells its extras itself.
      const flights = payload.flightInfos
        .flatMap(({ flightInfoKey }) => findDepartures(flightInfoKey))
        .filter(({ operator }) => operator === AIRLINE);
      return {
        flightProducts: flights.map(departure => ({
          flightNo: departure.flightNo,
          anclProducts: [...baggageOf(isInternational(departure)), ...MEALS],
        })),
        orderProducts: flights.length ? ORDER_EXTRAS : [],
      };
    }
    if ('orderNo' in payload) {
      const order = account?.ticketOrders.find(({ orderNo }) => orderNo === payload.orderNo);
      return order ? offerExtras(order, payload.flightIds, payload.productType) : {};
    }
    const flights = payload.tripTicket.flights ?? [];
    const offers: Record<string, AnclProduct[]> = { XL: baggageOf(false), CS: MEALS };
    const products = offers[payload.productType ?? ''] ?? [];
    return {
      flightProducts: flights.map(({ flightNo }) => ({ flightNo, anclProducts: products })),
      orderProducts: [],
    };
  });
}
