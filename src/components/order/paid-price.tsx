/*
 * Renders cash, points or both in one wrapping row, leaving out whichever part is zero. The plus
 * sign needs both parts.
 */
import type { ComponentProps } from 'react';
import { Text, View } from 'react-native';
import { FormattedMessage } from '@/i18n/intl';
import { createStyle } from '@/utils/theme';
import { FormatFee } from '../price/format-fee';

interface PaidPriceProps extends Omit<ComponentProps<typeof FormatFee>, 'fee' | 'style'> {
  /**
   * Undefined counts as 0, so a caller that doesn't know the amount has to turn showsZero off.
   * Cash 0 with 300 points shows the points alone; cash 0 without points shows ¥0.00.
   */
  cash?: number;
  /** Pass a string to show separators, such as "1,500". */
  points?: number | string;
  /** Whether to show ¥0.00. */
  showsZero?: boolean;
}

/** Price in money, points or both: "¥12.00 +300积分". */
export const PaidPrice = ({ cash = 0, points = 0, showsZero = true, ...fee }: PaidPriceProps) => (
  <View style={styles.line}>
    {cash || (showsZero && !points) ? <FormatFee fee={cash} {...fee} /> : null}
    {cash && points ? <Text style={styles.points}> +</Text> : null}
    {points ? (
      <FormattedMessage
        id="trade.order.paidOrderItemPoints"
        defaultMessage="{actualPaidPoints}积分"
        values={{ actualPaidPoints: points }}
        style={styles.points}
      />
    ) : null}
  </View>
);

const styles = createStyle({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
  points: { text: 'small', color: '$pointYellow' },
});
