import { NavigationService } from '@/platform/navigation';

interface Purchase {
  orderNo?: string;
  itemId?: number | string;
  anclOrderId?: number | string;
}

/**
 * Replaces the current screen with the order that was to be paid, or with the list if the order is unknown.
 */
export function showTicketOrder({ orderNo, itemId, anclOrderId }: Purchase) {
  if (anclOrderId) NavigationService.replace('OrderAnclDetail', { orderNo, anclOrderId });
  else if (itemId) NavigationService.replace('OrderFlightDetail', { orderNo, itemId });
  else NavigationService.replace('Orders', { tab: 'flight' });
}
