import { NavigationService } from '@/platform/navigation';

interface Purchase {
  orderNo?: string;
  itemId?: number | string;
  anclOrderId?: number | string;
}

/** Puts the order that was to be paid in place of the screen in front; the list, when it isn't known which one. */
export function showTicketOrder({ orderNo, itemId, anclOrderId }: Purchase) {
  if (anclOrderId) NavigationService.replace('OrderAnclDetail', { orderNo, anclOrderId });
  else if (itemId) NavigationService.replace('OrderFlightDetail', { orderNo, itemId });
  else NavigationService.replace('Orders', { tab: 'flight' });
}
