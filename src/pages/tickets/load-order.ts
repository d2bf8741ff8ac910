import { getFlightOrderItemDetail } from '@/services/flight/orders';
import type { ItemNumber } from '@/services/types/flight/orders';

/** One part of an order. */
export async function loadOrder(part: ItemNumber) {
  const order = await getFlightOrderItemDetail(part);
  // A part that doesn't exist comes as an empty record.
  return order?.itemInfo && order;
}
