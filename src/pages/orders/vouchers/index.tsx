/*
 * Renders the codes of an order by giving `CodeList` its texts and a function that draws one code.
 * That function receives the code's fields and its index, and adds the time of use for a used
 * code. The route parameters are passed on from `use-order-codes` and aren't read here.
 */
import { Text, View } from 'react-native';
import { Fact } from '@/components/page/section';
import { useIntl } from '@/i18n/intl';
import { createStyle } from '@/utils/theme';
import { CodeList } from '../code-list';
import { UsedAt } from '../used-at';

export { params } from '../use-order-codes';

/** Lists the codes of an order, to copy them. */
export default function Vouchers() {
  const { formatMessage } = useIntl();
  // `idx` goes into the title just as `CodeList` passes it, with no 1 added here, so the list
  // decides at which number the titles start.
  return (
    <CodeList
      title={formatMessage({ id: 'order.service.viewVouchers', defaultMessage: '查看券码' })}
      heading={formatMessage({ id: 'order.service.unusedVouchers', defaultMessage: '可使用券码' })}
      none={formatMessage({ id: 'trade.order.noAvailableVouchers', defaultMessage: '没有可使用的券码...' })}
    >
      {({ couponCode, isUsed, useTime }, idx) => (
        <View style={styles.code}>
          <View style={styles.head}>
            <Text style={styles.title}>
              {formatMessage({ id: 'order.service.voucherTitle', defaultMessage: '券码{idx}' }, { idx })}
            </Text>
            {isUsed ? <UsedAt time={useTime} /> : null}
          </View>
          <Fact
            label={formatMessage({ id: 'order.service.voucherCode', defaultMessage: '序列号' })}
            copy={couponCode}
          />
        </View>
      )}
    </CodeList>
  );
}

const styles = createStyle({
  code: { gap: 4 },
  head: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: 8 },
  title: { text: 'title' },
});
