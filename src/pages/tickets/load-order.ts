import { getFlightOrderItemDetail } from '@/services/flight/orders';
import type { ItemNumber, OrderPassenger } from '@/services/types/flight/orders';

/** Loads one part of an order. */
export async function loadOrder(part: ItemNumber) {
  const order = await getFlightOrderItemDetail(part);
  // For a part that doesn't exist, the back end returns an empty record.
  return order?.itemInfo && order;
}

const statesOf = (passengers: OrderPassenger[] = []) =>
  passengers.map(({ passengerInfo, tickets = [] }) =>
    JSON.stringify([
      passengerInfo.passengerId,
      ...tickets.map(({ status, ticketStatus, refundId }) => [status, ticketStatus, refundId]),
    ]),
  );

/** Whether the passengers' tickets have changed since they were loaded, for example because a refund was requested. */
export async function haveTicketsChanged(
  { orderNo = '', itemId = '' }: Partial<ItemNumber>,
  passengers: OrderPassenger[],
) {
  const order = await loadOrder({ orderNo, itemId });
  const current = statesOf(order?.passengers);
  return statesOf(passengers).some(state => !current.includes(state));
}
