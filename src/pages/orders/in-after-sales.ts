import { translate } from '@/i18n/intl';
import { NavigationService, type RouteName } from '@/platform/navigation';
import { postApiTradeReverseBuyDetailById } from '@/services/trade';

/** Link to a fresh list of after-sales orders, in which the user can check whether a request has arrived. */
export const inAfterSales = (leaving: readonly RouteName[] = []) => ({
  text: translate('orders.apply.showAll', '查看售后单'),
  show: () => NavigationService.replaceFlow(['AfterSales', ...leaving], 'AfterSales', {}),
});

/** Like `inAfterSales`, for returned goods. Checks whether the back end still waits for their shipment. */
export const inReturns = (id: string, leaving: readonly RouteName[]) => ({
  ...inAfterSales(leaving),
  async hasArrived() {
    const detail = await postApiTradeReverseBuyDetailById({ id });
    return !detail?.reverseTradeOrder?.operationList?.includes('returnItems');
  },
});
