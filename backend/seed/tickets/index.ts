import type { FlightOrderCoupon } from '@/services/types/flight/payments';
import { createCoupons } from './coupons';
import type { TicketOrder } from './records';
import { createOrders } from './samples';

/** A payment at a payment app or a web cashier. An order may see several, of which one is paid. */
export interface Payment {
  payOrderNo: string;
  orderNo: string;
  itemId?: number | string;
  anclOrderId?: number | string;
  /** What it pays for in the mall. */
  payUniqueKey?: number;
  /** In yuan. */
  cash: number;
  payChannel?: string;
  /** "0" until the money arrives ("1") or the payment fails ("2"). One that is closed ("3") takes none. */
  payStatus: string;
}

export interface TicketsWorld {
  payments: Payment[];
  /** The numbers of the tickets that somebody has found by their passenger's name, by what only that phone knows. */
  foundTickets: Map<string, Set<string>>;
}

export interface TicketsAccount {
  /** The newest comes first. */
  ticketOrders: TicketOrder[];
  /** What the member bought for tickets of other people's orders. */
  servedOrders: TicketOrder[];
  flightCoupons: FlightOrderCoupon[];
}

export const tickets = {
  world: (): TicketsWorld => ({ payments: [], foundTickets: new Map() }),
  newcomer: (): TicketsAccount => ({ ticketOrders: [], servedOrders: [], flightCoupons: [] }),
  lin: (): TicketsAccount => ({
    ticketOrders: createOrders(),
    servedOrders: [],
    flightCoupons: createCoupons(),
  }),
};
