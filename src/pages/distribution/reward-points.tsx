import { type StyleProp, Text, type TextStyle } from 'react-native';
import { FormattedMessage } from '@/i18n/intl';
import { centFormat } from '@/utils/numbers';

/** What was earned in yuan, as it is paid out: a hundred points for each. */
export const RewardPoints = ({ yuan, style }: { yuan?: number; style?: StyleProp<TextStyle> }) => (
  <Text style={style}>
    +
    <FormattedMessage
      id="distribution.income.point"
      defaultMessage="{count}积分"
      values={{ count: centFormat(yuan ?? 0) }}
    />
  </Text>
);
