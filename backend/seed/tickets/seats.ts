import { Refusal } from '../../refusal';
import { FAMILIES } from '../flights/fares';
import { findDepartures, type SalesBook } from '../flights/journeys';
import { seatMapOf } from '../flights/seats';
import { type BookedTicket, journeyOf, soldOut, type TicketOrder } from './records';

const salesOf = (sales: SalesBook, key: string) => {
  const sold = sales[key] ?? { tickets: {}, seats: [] };
  sales[key] = sold;
  return sold;
};

/** Reserves or releases the seats of an order. */
export function moveSeats(sales: SalesBook, { own }: TicketOrder, by: 1 | -1) {
  if (by > 0) {
    for (const { key, fare, count, seatNos } of own.seats) {
      const [departure] = findDepartures(key);
      const { cabin } = FAMILIES[fare.bookingClass];
      const map = departure && seatMapOf(departure, sales[key], cabin);
      const isSold = seatNos.every(seat => isFree(map, seat, fare.seatSaleRule));
      if (fare.left < count || new Set(seatNos).size < seatNos.length || !isSold) throw soldOut();
    }
  }
  for (const { key, fare, count, seatNos } of own.seats) {
    const sold = salesOf(sales, key);
    const { bookingClass } = fare;
    sold.tickets[bookingClass] = Math.max(0, (sold.tickets[bookingClass] ?? 0) + by * count);
    sold.seats = by > 0 ? [...sold.seats, ...seatNos] : sold.seats.filter(seat => !seatNos.includes(seat));
  }
}

/** Returns the key of the ticket's flight. */
const keyOf = (order: TicketOrder, ticket: BookedTicket) => journeyOf(order, ticket)?.flightInfoKey ?? '';

/** Puts the seat of a ticket that is no longer used back on sale. */
export function putBackOnSale(sales: SalesBook, order: TicketOrder, ticket: BookedTicket) {
  changeSeat(sales, order, ticket, undefined);
  const place = order.own.seats.find(({ key }) => key === keyOf(order, ticket));
  if (!place?.count || ticket.salePrice?.psgType === 'INF') return;
  place.count--;
  const { tickets } = salesOf(sales, place.key);
  const { bookingClass } = place.fare;
  tickets[bookingClass] = Math.max(0, (tickets[bookingClass] ?? 0) - 1);
}

/** Reserves a seat on the ticket's flight. */
export function takeSeat(sales: SalesBook, order: TicketOrder, ticket: BookedTicket, seatNo: string) {
  const sold = salesOf(sales, keyOf(order, ticket));
  sold.seats = [...new Set([...sold.seats, seatNo])];
}

export function freeSeat(sales: SalesBook, order: TicketOrder, ticket: BookedTicket, seatNo?: string) {
  const sold = salesOf(sales, keyOf(order, ticket));
  sold.seats = sold.seats.filter(seat => seat !== seatNo);
}

/** Changes or removes the passenger's seat. */
export function changeSeat(sales: SalesBook, order: TicketOrder, ticket: BookedTicket, seatNo?: string) {
  freeSeat(sales, order, ticket, ticket.seatNo);
  if (seatNo) takeSeat(sales, order, ticket, seatNo);
  ticket.seatNo = seatNo;
}

/** Returns the seat map of a cabin, by default that of the ticket. */
export function seatsFor(
  sales: SalesBook,
  order: TicketOrder,
  ticket: BookedTicket,
  cabinClass: string = cabinOf(ticket),
) {
  const [departure] = findDepartures(keyOf(order, ticket));
  return departure && seatMapOf(departure, sales[departure.key], cabinClass);
}

export const cabinOf = ({ cabinCode = 'Y' }: Pick<BookedTicket, 'cabinCode'>) =>
  FAMILIES[cabinCode as keyof typeof FAMILIES]?.cabin ?? 'Y';

export const seatTaken = () =>
  new Refusal(
    '4501',
    '该座位已被选走，请重新选座',
    'This seat has just been taken. Please choose another one.',
  );

/** Whether the seat is free. With `tier`, it must also be in that seat category. */
export const isFree = (map: ReturnType<typeof seatsFor>, seatNo?: string, tier?: string) =>
  !!map?.cabinModels?.some(({ rowInfo = [] }) =>
    rowInfo.some(({ seats = [] }) =>
      seats.some(
        seat => seat.seatNo === seatNo && seat.seatValue === '*' && (!tier || seat.seatSaleRule === tier),
      ),
    ),
  );

/** Returns a free seat. */
export const findFree = (map: ReturnType<typeof seatsFor>) =>
  map?.cabinModels
    ?.flatMap(({ rowInfo = [] }) => rowInfo.flatMap(({ seats = [] }) => seats))
    .find(({ seatValue }) => seatValue === '*')?.seatNo;
