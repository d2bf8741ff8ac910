/*
 * Shows an order's pick-up code twice, as a barcode to scan and as selectable text to copy or read
 * out, with a hint and the order number below. It keeps no state: the parent shows the dialog by
 * mounting it and has to unmount it in onClose, because visible is always set.
 */
import { Text, View } from 'react-native';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import type { TradeOrder } from '@/services/types/trade/orders';
import { createStyle } from '@/utils/theme';
import { RNBarcode } from '../barcode/barcode';
import { CardDialog } from '../page/card-dialog';
import { Fact } from '../page/section';

/** Dialog with the barcode that the shop scans at pick-up. A press outside doesn't close it. */
export function PickUpCode({ order, onClose }: { order: TradeOrder; onClose: () => void }) {
  const { formatMessage } = useIntl();
  return (
    <CardDialog visible onClose={onClose} maskClosable={false} style={styles.card}>
      <RNBarcode value={order.pickUpCode} />
      <Text selectable style={styles.code}>
        {order.pickUpCode}
      </Text>
      <FormattedMessage
        id="trade.payResult.pleaseShowDeliveryCode"
        defaultMessage="请出示提货码核销，核销成功后可直接提货"
        style={styles.hint}
      />
      <View style={styles.order}>
        <Fact label={formatMessage({ id: 'trade.payResult.orderNumber', defaultMessage: '订单号' })} isSmall>
          {order.orderCode}
        </Fact>
      </View>
    </CardDialog>
  );
}

/**
 * The card centres its children, so the order block stretches itself; otherwise its top border
 * would be only as wide as the text.
 */
const styles = createStyle({
  card: { alignItems: 'center', gap: 8, width: 300, minHeight: 280, padding: 20 },
  code: { text: 'figure', letterSpacing: 2 },
  hint: { text: 'small', color: '$statusFinish', textAlign: 'center' },
  order: {
    alignSelf: 'stretch',
    marginTop: 4,
    paddingTop: 12,
    borderTopWidth: 0.5,
    borderColor: '$colorBorder',
  },
});
