import { passengerNameOf } from '@/components/flight/passenger-name';
import type { FlightOrder } from '@/services/types/flight/orders';

/** Whether two passengers of an order have the same name, so that only their documents tell them apart. */
export const hasNamesakes = ({ passengers = [] }: FlightOrder) =>
  new Set(passengers.map(({ passengerInfo }) => passengerNameOf(passengerInfo))).size < passengers.length;
