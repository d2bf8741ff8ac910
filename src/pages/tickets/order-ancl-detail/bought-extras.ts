import type {
  FlightOrder,
  OrderAnclProduct,
  OrderJourney,
  OrderPassenger,
  OrderTicket,
} from '@/services/types/flight/orders';
import { journeysOf } from '../journeys';

/** The extras of one passenger on one flight, or those of the whole order. */
export interface BoughtExtras {
  journey?: OrderJourney;
  passenger?: OrderPassenger;
  ticket?: OrderTicket;
  extras: OrderAnclProduct[];
}

/** Returns the extras of one purchase. The same tickets may have extras of other purchases. */
export function getBoughtExtras(order: FlightOrder, anclOrderId: string): BoughtExtras[] {
  const ownOf = (extras: OrderAnclProduct[] = []) =>
    extras.filter(extra => String(extra.anclOrderId) === anclOrderId);
  const ofTickets = (order.passengers ?? []).flatMap(passenger =>
    (passenger.tickets ?? []).map(ticket => ({
      passenger,
      ticket,
      journey: journeysOf(order).find(({ flightNo }) => flightNo === ticket.flightNo),
      extras: ownOf(ticket.orderAnclProducts),
    })),
  );
  return [...ofTickets, { extras: ownOf(order.orderAnclProducts) }].filter(({ extras }) => extras.length > 0);
}
