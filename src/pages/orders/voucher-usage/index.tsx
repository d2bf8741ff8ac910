/*
 * Sets up the shared CodeList to show used codes, with its own title, heading and text for an
 * empty list. The shows function decides which codes are kept, and one without isUsed counts as
 * unused. The child function renders a numbered code with its time of use below.
 */
import { View } from 'react-native';
import { Fact } from '@/components/page/section';
import { useIntl } from '@/i18n/intl';
import { CodeList } from '../code-list';
import { UsedAt } from '../used-at';

export { params } from '../use-order-codes';

/** Lists the used codes of a service. */
export default function VoucherUsage() {
  const { formatMessage } = useIntl();
  return (
    <CodeList
      title={formatMessage({ id: 'order.service.voucherUsage', defaultMessage: '使用记录' })}
      heading={formatMessage({ id: 'order.service.usedVouchers', defaultMessage: '已使用券码' })}
      none={formatMessage({ id: 'trade.service.noUsedVouchers', defaultMessage: '尚未使用任何券码...' })}
      shows={({ isUsed }) => !!isUsed}
    >
      {({ couponCode, useTime }, idx) => (
        <View>
          <Fact
            label={formatMessage({ id: 'order.service.voucherTitle', defaultMessage: '券码{idx}' }, { idx })}
            lines={1}
          >
            {couponCode}
          </Fact>
          <UsedAt time={useTime} />
        </View>
      )}
    </CodeList>
  );
}
