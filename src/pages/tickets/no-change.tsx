import { useRouteParams } from '@/app/shell/route-params';
import { StartOver } from '@/app/shell/start-over';
import { NavigationService } from '@/platform/navigation';
import { params } from './flight-change';

/** Leads back to the order being changed, if the address names one. */
export function NoChange() {
  const { orderNo, itemId } = useRouteParams(params);
  const chooseDay = () => NavigationService.returnTo('RequestReschedule', { orderNo, itemId });
  return <StartOver to="TicketRefundsHome" onPress={orderNo ? chooseDay : undefined} />;
}
