import type { CouponState } from '@/services/types/codes';
import type { TripFlight, TripTicket } from '@/services/types/flight/trips';
import { bilingual } from '../../bilingual';
import { findPlace } from '../../seed/flights/airports';
import { toAirport } from '../../seed/flights/journeys';
import { groundServices } from '../../seed/flights/operations';
import { type BookedTrip, hoursAndMinutes } from '../../seed/flights/trips';
import { hasUpgrade, offersFor } from '../../seed/tickets/extras';
import { pnrOf } from '../../seed/tickets/payments';
import {
  type BookedPassenger,
  type BookedTicket,
  hoursUntil,
  journeyOf,
  type TicketOrder,
} from '../../seed/tickets/records';
import { cabinOf } from '../../seed/tickets/seats';
import type { World } from '../../world';
import { ordersOf } from './own-orders';

/** A ticket number with its passenger and flights. */
export interface IssuedTicket {
  ticketNo: string;
  order: TicketOrder;
  passenger: BookedPassenger;
  tickets: BookedTicket[];
}

export const issuedTickets = (order: TicketOrder): IssuedTicket[] =>
  order.passengers.flatMap(passenger => {
    const numbers = new Set(passenger.tickets.flatMap(({ ticketNo }) => ticketNo ?? []));
    return [...numbers].map(ticketNo => ({
      ticketNo,
      order,
      passenger,
      tickets: passenger.tickets.filter(ticket => ticket.ticketNo === ticketNo),
    }));
  });

/** Search fields for a ticket. */
interface TicketWish {
  /** With or without a dash. Can be followed by the flight's position. */
  ticketNo?: string;
  /** Number of an identity document. Only finds flights within three days. */
  docID?: string;
  passengerName?: string;
  /** With or without the airline code. */
  flightNo?: string;
}

const digits = (text = '') => text.replace(/\D/g, '');
const documentNumber = (typed = '') => typed.replace(/\s/g, '').toUpperCase();
/** Ignores spaces and slashes between surname and given name. */
const bareName = (name = '') => name.replace(/[\s/]/g, '').toUpperCase();
const isSameName = (one?: string, other?: string) => bareName(one) === bareName(other);

export function findTickets(
  world: World,
  { ticketNo, docID, passengerName, flightNo }: TicketWish,
): IssuedTicket[] {
  const number = digits(ticketNo).slice(0, 13);
  const document = documentNumber(docID);
  return world.accounts
    .flatMap(account => ordersOf(world, account).flatMap(issuedTickets))
    .filter(({ passenger: { passengerInfo }, order, tickets, ...issued }) => {
      const isNear = tickets.some(ticket => {
        const journey = journeyOf(order, ticket);
        return journey && Math.abs(hoursUntil(journey)) < 72;
      });
      const isMeant = document
        ? documentNumber(passengerInfo.documentInfo?.docId) === document && isNear
        : digits(issued.ticketNo) === number;
      return (
        isMeant &&
        (!passengerName || isSameName(passengerInfo.fullname, passengerName)) &&
        (!flightNo || tickets.some(ticket => digits(ticket.flightNo) === digits(flightNo)))
      );
    });
}

export function findFlight(world: World, ticketNo: string, flightNo?: string) {
  const [issued] = findTickets(world, { ticketNo, flightNo });
  const ticket = issued?.tickets.find(each => digits(each.flightNo) === digits(flightNo));
  return issued && ticket && { ...issued, ticket };
}

export const boardingNumberOf = (ticketNo = '') =>
  `${(Number(ticketNo.slice(-4)) % 160) + 1}`.padStart(3, '0');

const BAGGAGE_CLOSED = [
  '行李额在起飞前2小时停止销售',
  'You can buy baggage until 2 hours before departure',
] as const;

export function toTripFlight(order: TicketOrder, ticket: BookedTicket): TripFlight {
  const journey = journeyOf(order, ticket);
  const [departDate, departTime] = journey?.departTime.split('T') ?? [];
  const [arrivalDate, arrivalTime] = journey?.arrivalTime.split('T') ?? [];
  const buyLuggage = offersFor(order, ticket, 'XL').length > 0;
  return bilingual<TripFlight>(
    {
      flightNo: ticket.flightNo,
      segmentStatus: ticket.ticketStatus,
      orgAirport: journey?.orgAirport,
      dstAirport: journey?.dstAirport,
      departDate,
      departTime: departTime?.slice(0, 5),
      arrivalDate,
      arrivalTime: arrivalTime?.slice(0, 5),
      depTerminal: journey?.depTerminal,
      arrTerminal: journey?.arrTerminal,
      flightTime: hoursAndMinutes(journey?.flightTime),
      stop: journey?.stopInfos?.[0]?.cityName,
      planeType: journey?.planeType,
      cabinCode: cabinOf(ticket),
      buyLuggage,
      luggageMessage: buyLuggage ? undefined : BAGGAGE_CLOSED[0],
      baggageWeight: Number(ticket.checkedBaggage?.unit ?? 0),
      ...groundServices(journey?.flightInfoKey),
    },
    { luggageMessage: buyLuggage ? undefined : BAGGAGE_CLOSED[1] },
  );
}

const sumOf = (tickets: BookedTicket[], part: 'price' | 'tax' | 'yq') =>
  tickets.reduce((sum, { salePrice }) => sum + (salePrice?.[part] ?? 0), 0);

const UPGRADED = [
  '该客票已有升舱订单，可在订单中查看、支付或取消',
  'You already have an upgrade order for this ticket. You’ll find it under “My orders”.',
];

/** Converts a ticket to the response for its passenger, with the extras that can be bought. */
export function toTripTicket({ ticketNo, order, passenger, tickets }: IssuedTicket): TripTicket {
  const { fullname, type } = passenger.passengerInfo;
  const isOffered = (productType: string) =>
    type !== 'INF' && tickets.some(ticket => offersFor(order, ticket, productType).length);
  const upgraded = tickets.some(hasUpgrade) ? UPGRADED : undefined;
  return bilingual<TripTicket>(
    {
      ticketNo,
      passengerName: fullname,
      passengerType: type,
      pnrCode: pnrOf(order),
      fare: sumOf(tickets, 'price'),
      tax: sumOf(tickets, 'tax') + sumOf(tickets, 'yq'),
      status: (tickets.find(({ ticketStatus }) => ticketStatus !== 'USED') ?? tickets[0])?.ticketStatus,
      buyMeal: isOffered('CS'),
      mealMessage: '餐食在起飞前6小时停止销售',
      buyLuggage: isOffered('XL'),
      luggageMessage: BAGGAGE_CLOSED[0],
      updagradeJH: isOffered('JHSC'),
      updagradeJHMessage: upgraded?.[0] ?? '机会升舱在起飞前30天至4小时开放，仅限经济舱客票',
      updagradeDJK: isOffered('DJKSC'),
      updagradeDJKMessage: upgraded?.[0] ?? '登机口升舱在起飞前48小时至45分钟开放，仅限经济舱客票',
      flights: tickets.map(ticket => toTripFlight(order, ticket)),
    },
    {
      mealMessage: 'You can buy meals until 6 hours before departure',
      luggageMessage: BAGGAGE_CLOSED[1],
      updagradeJHMessage: upgraded?.[1] ?? 'For economy tickets, from 30 days to 4 hours before departure',
      updagradeDJKMessage:
        upgraded?.[1] ?? 'For economy tickets, from 48 hours to 45 minutes before departure',
    },
  );
}

const TRIP_STATUS: Record<BookedTrip['status'], CouponState> = {
  O: 'OPEN FOR USE',
  C: 'CHECKED IN',
  L: 'BOARDING',
  F: 'USEDFLOWN',
  R: 'REFUNDED',
  V: 'VOID',
  E: 'EXCHANGED',
};

/** Returns an airport without the city in its name, as orders have it. */
function airportOf({ airportCode }: BookedTrip['org']) {
  const place = findPlace(airportCode);
  return place && { ...toAirport(place), airportCode };
}

/** For old flights there is only the trip, no order. */
export function findPastTrips(world: World, { ticketNo, passengerName, flightNo }: TicketWish): TripTicket[] {
  const number = digits(ticketNo).slice(0, 13);
  return world.accounts
    .flatMap(({ trips }) => [...trips.upcoming, ...trips.past])
    .filter(
      trip =>
        trip.ticketNo === number &&
        (!passengerName || isSameName(trip.travellerName, passengerName)) &&
        (!flightNo || trip.flightNo === digits(flightNo)),
    )
    .map(trip => ({
      ticketNo: `${number.slice(0, 3)}-${number.slice(3)}`,
      passengerName: trip.travellerName,
      passengerType: 'ADT',
      pnrCode: trip.pnrCode,
      fare: trip.fare,
      tax: trip.tax,
      status: TRIP_STATUS[trip.status],
      flights: [
        {
          flightNo: `QZ${trip.flightNo}`,
          segmentStatus: TRIP_STATUS[trip.status],
          orgAirport: airportOf(trip.org),
          dstAirport: airportOf(trip.dst),
          departDate: trip.departDate,
          departTime: trip.departTime,
          arrivalTime: trip.arrivalTime,
          flightTime: hoursAndMinutes(trip.minutes),
          planeType: trip.planeType,
          cabinCode: trip.cabin,
          baggageWeight: 20,
          ...groundServices(`QZ${trip.flightNo}.${trip.departDate}`),
        },
      ],
    }));
}
