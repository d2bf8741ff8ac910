/*
 * Draws a picture and a translated message saying that no logistics information was found; it
 * takes no props and keeps no state.
 */
import { Empty } from '@/app/shell/empty';
import { useIntl } from '@/i18n/intl';

export function NoPackages() {
  const { formatMessage } = useIntl();
  return (
    <Empty
      imgOpt={{ img: require('@/images/empty/content.png'), width: 160, height: 160 }}
      emptyLabel={formatMessage({
        id: 'order.logistics.cantFindLogisticsInfo',
        defaultMessage: '抱歉，找不到物流信息~',
      })}
    />
  );
}
