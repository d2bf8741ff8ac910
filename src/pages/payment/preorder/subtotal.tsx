/*
 * Shows the item count and the price at the right edge on one baseline, passing everything but the
 * count on to `PaidPrice` unchanged.
 */
import { View } from 'react-native';
import { PaidPrice } from '@/components/order/paid-price';
import { FormattedMessage } from '@/i18n/intl';
import { createStyle } from '@/utils/theme';

interface SubtotalProps {
  /**
   * If it is left out, 0 is used, so the label still appears and reads 共0件.
   */
  count?: number;
  /** In yuan. */
  cash?: number;
  points?: number | string;
  /** False hides ¥0.00. */
  showsZero?: boolean;
}

/** The number of items, and their total price. */
export const Subtotal = ({ count = 0, ...price }: SubtotalProps) => (
  <View style={styles.total}>
    <FormattedMessage
      id="trade.preorder.table.shopTotalCountLabel"
      defaultMessage="共{count}件，小计："
      values={{ count }}
      style={styles.count}
    />
    <PaidPrice {...price} bold />
  </View>
);

const styles = createStyle({
  total: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'flex-end', gap: 4 },
  count: { text: 'note' },
});
