import { StartOver } from '@/app/shell/start-over';
import { NavigationService } from '@/platform/navigation';

/** Shown instead of an order or payment that can't be loaded. Links to the list of mall orders. */
export const SeeOrders = ({ reason }: { reason?: string }) => (
  <StartOver
    text={reason}
    action={{ id: 'flights.book.showOrders', defaultMessage: '查看订单' }}
    onPress={() => NavigationService.replace('Orders', { tab: 'shop' })}
  />
);
