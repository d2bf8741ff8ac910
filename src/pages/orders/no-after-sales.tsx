import { Empty } from '@/app/shell/empty';
import { useIntl } from '@/i18n/intl';

/** Nothing of an order can be given back now. `label` says it otherwise. */
export function NoAfterSales({ label }: { label?: string }) {
  const { formatMessage } = useIntl();
  return (
    <Empty
      imgOpt={{ img: require('@/images/empty/orders.png'), width: 160, height: 160 }}
      emptyLabel={
        label ?? formatMessage({ id: 'trade.asApply.noAfterSales', defaultMessage: '当前订单暂不支持售后' })
      }
    />
  );
}
