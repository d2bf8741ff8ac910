import { StartOver } from '@/app/shell/start-over';
import { NavigationService } from '@/platform/navigation';

/** In place of an order or a payment that can't be shown: the orders of the mall know more. */
export const SeeOrders = ({ reason }: { reason?: string }) => (
  <StartOver
    text={reason}
    action={{ id: 'trade.payResult.lookOrder', defaultMessage: '查看订单' }}
    onPress={() => NavigationService.replace('Orders', { tab: 'shop' })}
  />
);
