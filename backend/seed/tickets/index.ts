import type { FlightOrderCoupon } from '@/services/types/flight/payments';
import { createCoupons } from './coupons';
import type { TicketOrder } from './records';
import { createOrders } from './samples';

/** A payment in a payment app or on a web page. An order can have several, but only one succeeds. */
export interface Payment {
  payOrderNo: string;
  orderNo: string;
  itemId?: number | string;
  anclOrderId?: number | string;
  /** Bill that it pays, for mall orders. */
  payUniqueKey?: number;
  /** In yuan. */
  cash: number;
  payChannel?: string;
  /** "0" pending, "1" paid, "2" failed, "3" closed: can't be paid any more. */
  payStatus: string;
}

export interface TicketsWorld {
  payments: Payment[];
  /** Numbers of tickets that were found by passenger name, by a secret of the phone. */
  foundTickets: Map<string, Set<string>>;
}

export interface TicketsAccount {
  /** Newest first. */
  ticketOrders: TicketOrder[];
  /** Orders with extras for other users' tickets. */
  giftOrders: TicketOrder[];
  flightCoupons: FlightOrderCoupon[];
}

export const tickets = {
  world: (): TicketsWorld => ({ payments: [], foundTickets: new Map() }),
  newUser: (): TicketsAccount => ({ ticketOrders: [], giftOrders: [], flightCoupons: [] }),
  lin: (): TicketsAccount => ({
    ticketOrders: createOrders(),
    giftOrders: [],
    flightCoupons: createCoupons(),
  }),
};
