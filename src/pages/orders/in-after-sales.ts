import { translate } from '@/i18n/intl';
import { NavigationService, type RouteName } from '@/platform/navigation';

/** Link to a fresh list of after-sales orders, in which the user can check whether a request has arrived. */
export const inAfterSales = (leaving: readonly RouteName[] = []) => ({
  text: translate('orders.apply.showAll', '查看售后单'),
  show: () => NavigationService.replaceFlow(['AfterSales', ...leaving], 'AfterSales', {}),
});
