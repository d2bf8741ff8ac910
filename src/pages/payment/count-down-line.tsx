import type { StyleProp, TextStyle } from 'react-native';
import { FormattedMessage } from '@/i18n/intl';
import { useCountDown } from '@/utils/hooks/use-count-down';
import { createStyle } from '@/utils/theme';

interface CountDownLineProps {
  /** The time by which the order must be paid. */
  until: number;
  style?: StyleProp<TextStyle>;
}

/** The time left to pay an order. */
export function CountDownLine({ until, style }: CountDownLineProps) {
  const { leftTimeFormat } = useCountDown({ until });
  return (
    <FormattedMessage
      id="trade.pay.payTip"
      defaultMessage="请在 {h}:{m}:{s} 内完成支付，逾期订单将被取消"
      values={leftTimeFormat}
      style={[styles.line, style]}
    />
  );
}

const styles = createStyle({
  line: {
    text: 'small',
    marginTop: 4,
    color: '$statusBasic',
    textAlign: 'center',
    fontVariant: ['tabular-nums'],
  },
});
