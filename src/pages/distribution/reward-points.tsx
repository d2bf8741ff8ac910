import { type StyleProp, Text, type TextStyle } from 'react-native';
import { FormattedMessage } from '@/i18n/intl';
import { toPoints } from '@/utils/numbers';

/** Shows an amount in yuan as points: 100 points per yuan. */
export const RewardPoints = ({ yuan, style }: { yuan?: number; style?: StyleProp<TextStyle> }) => (
  <Text style={style}>
    +
    <FormattedMessage
      id="distribution.income.point"
      defaultMessage="{count}积分"
      values={{ count: toPoints(yuan ?? 0) }}
    />
  </Text>
);
