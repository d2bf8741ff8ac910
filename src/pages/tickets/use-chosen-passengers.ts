import { useMemo, useState } from 'react';
import { usePersistFn } from '@/platform/use-persist-fn';
import type { FlightOrder, OrderPassenger } from '@/services/types/flight/orders';

const keyOf = ({ passengers = [] }: FlightOrder, passenger: OrderPassenger) =>
  passenger.passengerInfo.passengerId ?? passengers.indexOf(passenger);

/**
 * Manages the chosen passengers of an order, in the order of selection. Keeps their ids or positions, because
 * the order may be refetched.
 */
export function useChosenPassengers(order: FlightOrder, initial: OrderPassenger[] = []) {
  const [keys, setKeys] = useState<unknown[]>(() => initial.map(passenger => keyOf(order, passenger)));
  const people = useMemo(() => {
    const { passengers = [] } = order;
    return keys.flatMap(key => passengers.find(passenger => keyOf(order, passenger) === key) ?? []);
  }, [order, keys]);

  const toggle = usePersistFn((passenger: OrderPassenger) => {
    const key = keyOf(order, passenger);
    setKeys(keys.includes(key) ? keys.filter(each => each !== key) : [...keys, key]);
  });
  return [people, toggle] as const;
}
