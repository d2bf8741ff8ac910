import { Text, View } from 'react-native';
import { Fact } from '@/components/page/section';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { formatDate } from '@/utils/dates';
import { createStyle } from '@/utils/theme';
import { CodeList } from '../code-list';

export { params } from '../use-order-codes';

/** When the codes of a service were used. */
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
          >
            {couponCode}
          </Fact>
          <Text style={styles.time}>
            <FormattedMessage
              id="orders.code.usedAt"
              defaultMessage="{time} 已使用"
              values={{ time: formatDate(useTime) }}
            />
          </Text>
        </View>
      )}
    </CodeList>
  );
}

const styles = createStyle({ time: { text: 'hint', textAlign: 'right' } });
