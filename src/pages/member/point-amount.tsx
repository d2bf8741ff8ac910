import { Text } from 'react-native';
import { translate } from '@/i18n/intl';
import { groupThousands } from '@/i18n/price';
import { createStyle } from '@/utils/theme';

interface PointAmountProps {
  /** Anything else is neither, and has no sign of its own. */
  way: 'earned' | 'spent';
  amount?: number | string;
  /** "CANCEL", "FROZEN" or "EXPIRED" stand before the amount. */
  status?: string;
}

const STATES: Record<string, () => string> = {
  CANCEL: () => translate('member.points.cancelled', '已取消'),
  FROZEN: () => translate('member.points.frozen', '已冻结'),
  EXPIRED: () => translate('member.points.expired', '已过期'),
};

/** Points that came or went. What was called off is grey. */
export const PointAmount = ({ way, amount, status = '' }: PointAmountProps) => (
  <Text
    style={[
      styles.amount,
      way === 'spent' && styles.spent,
      (status === 'CANCEL' || status === 'FROZEN') && styles.off,
    ]}
  >
    {STATES[status] ? <Text style={styles.state}>{`${STATES[status]()}  `}</Text> : null}
    {way === 'spent' ? '-' : '+'}
    {groupThousands(amount)}
  </Text>
);

const styles = createStyle({
  amount: { text: 'heading', color: '$primaryColorRed' },
  spent: { color: '$statusFinish' },
  off: { color: '$lightGray' },
  state: { text: 'small', color: '$lightGray' },
});
