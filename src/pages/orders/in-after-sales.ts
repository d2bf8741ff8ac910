import { translate } from '@/i18n/intl';
import { NavigationService, type RouteName } from '@/platform/navigation';

/** The after-sales orders, loaded anew, where people see what came of what they sent. */
export const inAfterSales = (leaving: readonly RouteName[] = []) => ({
  text: translate('orders.apply.showAll', '查看售后单'),
  show: () => NavigationService.replaceFlow(['AfterSales', ...leaving], 'AfterSales', {}),
});
