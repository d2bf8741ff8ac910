import { getFlightOrderItemDetail } from '@/services/flight/orders';
import type { ItemNumber } from '@/services/types/flight/orders';

/** Loads one part of an order. */
export async function loadOrder(part: ItemNumber) {
  const order = await getFlightOrderItemDetail(part);
  // For a part that doesn't exist, the back end returns an empty record.
  return order?.itemInfo && order;
}
