import { Text, View } from 'react-native';
import { sharedLoginAddress } from '@/app/shell/logged-in-pages';
import { FormattedMessage, translate } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import type { TradeOrder } from '@/services/types/trade/orders';
import { formatDate } from '@/utils/dates';
import { createStyle } from '@/utils/theme';
import { StateText } from '../page/state';
import { FormatFee } from '../price/format-fee';
import { OrderHead } from './order-head';
import { orderStateOf } from './order-states';
import { blindBoxPage, useOldSystemPage } from './use-old-system-page';

/** Order of the previous sales system. A press opens its web page, which has all actions. */
export function OldOrderItem({ order }: { order: TradeOrder }) {
  const { orderCode = '', itemName, displayStatus, displaySkuAmt, timeline } = order;
  const open = useOldSystemPage(sharedLoginAddress);
  return (
    <PressArea onPress={() => open(blindBoxPage(orderCode))} style={styles.card}>
      <OrderHead title={translate('tickets.order.number', '订单号：{number}', { number: orderCode })}>
        <StateText state={orderStateOf({ id: order.id, displayStatus })} />
      </OrderHead>
      <View style={styles.content}>
        <View style={styles.from}>
          <Text style={styles.place}>
            {translate('orders.former.from', '始发地：')}
            {itemName}
          </Text>
          {displaySkuAmt ? <FormatFee fee={displaySkuAmt} size={18} bold /> : null}
        </View>
        {timeline?.orderedTime ? (
          <Text style={styles.text}>
            {translate('orders.former.orderedAt', '下单时间：')}
            {formatDate(timeline.orderedTime, 'day')}
          </Text>
        ) : null}
        <FormattedMessage
          id="tickets.order.openForActions"
          defaultMessage="本单如需操作，请点击进入详情页面"
          style={styles.hint}
        />
      </View>
    </PressArea>
  );
}

const styles = createStyle({
  card: { marginBottom: 8, borderRadius: '$radius_common', backgroundColor: '$white', overflow: 'hidden' },
  content: { gap: 8, padding: 12 },
  from: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  place: { text: 'body', flex: 1 },
  text: { text: 'body' },
  hint: { text: 'body', color: '$colorTextNote', textAlign: 'right' },
});
