import type { ComponentProps } from 'react';
import { Text, View } from 'react-native';
import { FormattedMessage } from '@/i18n/intl';
import { createStyle } from '@/utils/theme';
import { FormatFee } from '../price/format-fee';

interface PaidPriceProps extends Omit<ComponentProps<typeof FormatFee>, 'fee' | 'style'> {
  /** In yuan. */
  cash?: number;
  /** As a text when it is to read "1,500". */
  points?: number | string;
  /** False leaves out ¥0.00, which otherwise says that something cost nothing. */
  showsZero?: boolean;
}

/** What was paid in money and in points: "¥12.00 +300积分", or what there is of it. */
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
