import { useMemo, useState } from 'react';
import type { FlightOrder, OrderPassenger } from '@/services/types/flight/orders';

const keyOf = ({ passengers = [] }: FlightOrder, passenger: OrderPassenger) =>
  passenger.passengerInfo.passengerId ?? passengers.indexOf(passenger);

/**
 * Who is chosen among the people of an order, in the order of the presses. They are kept by their ids, or their places:
 * it may be loaded anew.
 */
export function usePeople(order: FlightOrder, atFirst: OrderPassenger[] = []) {
  const [keys, setKeys] = useState<unknown[]>(() => atFirst.map(passenger => keyOf(order, passenger)));
  const people = useMemo(() => {
    const { passengers = [] } = order;
    return keys.flatMap(key => passengers.find(passenger => keyOf(order, passenger) === key) ?? []);
  }, [order, keys]);

  /** A second press takes the choice back. */
  function toggle(passenger: OrderPassenger) {
    const key = keyOf(order, passenger);
    setKeys(keys.includes(key) ? keys.filter(each => each !== key) : [...keys, key]);
  }
  return [people, toggle] as const;
}
