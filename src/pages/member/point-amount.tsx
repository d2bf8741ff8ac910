/*
 * Draws a signed points amount, with a word for its state in front where one applies. The
 * direction picks both the sign and the table in which the status is looked up, and isInactive
 * lets callers decide on the grey colour separately.
 */
import { type StyleProp, Text, type TextStyle } from 'react-native';
import { translate } from '@/i18n/intl';
import type { CodeTable } from '@/utils/constants/code-table';
import { createStyle } from '@/utils/theme';

interface PointAmountProps {
  direction: 'earned' | 'spent';
  amount?: number | string;
  /** Shown before the amount. */
  status?: string;
  /** Greyed out, because the points are cancelled or frozen. */
  isInactive?: boolean;
  style?: StyleProp<TextStyle>;
}

const cancelled = () => translate('member.points.cancelled', '已取消');

/**
 * The names are functions, so translation happens on rendering and not when the module loads.
 */
const STATES: Record<PointAmountProps['direction'], CodeTable<() => string>> = {
  earned: { CANCEL: cancelled, EXPIRED: () => translate('member.points.expired', '已过期') },
  spent: { CANCEL: cancelled, FROZEN: () => translate('member.points.frozen', '已冻结') },
};

/** Shows earned or spent points. */
export function PointAmount({ direction, amount, status = '', isInactive, style }: PointAmountProps) {
  // A spent amount of 100 with status FROZEN reads "已冻结   -100". An earned one with that status
  // has no entry and reads "+100".
  const state = STATES[direction][status]?.();
  return (
    <Text style={[styles.amount, style, direction === 'spent' && styles.spent, isInactive && styles.off]}>
      {state ? `${state}   ` : ''}
      {direction === 'spent' ? '-' : '+'}
      {amount}
    </Text>
  );
}

/** Whether points are cancelled, or frozen for an order. */
export const isInactive = (status?: string) => status === 'CANCEL' || status === 'FROZEN';

const styles = createStyle({
  amount: { text: 'heading', color: '$primaryColorRed' },
  spent: { color: '$statusFinish' },
  off: { color: '$lightGray' },
});
