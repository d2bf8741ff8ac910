import { SeeOrders } from '@/components/order/see-orders';
import { useIntl } from '@/i18n/intl';

/** Shown if nothing can be returned. `reason` replaces the default text. */
export function NoAfterSales({ reason }: { reason?: string }) {
  const { formatMessage } = useIntl();
  return (
    <SeeOrders
      reason={
        reason ?? formatMessage({ id: 'trade.asApply.noAfterSales', defaultMessage: '暂无法进行申请售后。' })
      }
    />
  );
}
