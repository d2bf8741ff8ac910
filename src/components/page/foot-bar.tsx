import { Children, cloneElement, isValidElement, type ReactElement, type ReactNode, use } from 'react';
import { Text, View } from 'react-native';
import { BottomInset } from '@/app/shell/safe-area-view';
import { FormattedMessage } from '@/i18n/intl';
import { yuan } from '@/i18n/price';
import type { ButtonProps } from '@/kit/button/button';
import { PressArea } from '@/kit/press-area';
import { formatPointNumber } from '@/utils/numbers';
import { createStyle, themes } from '@/utils/theme';
import { Icon, type IconName } from '../icon/icon';
import { PaidPrice } from '../order/paid-price';

interface FootBarProps {
  /** Above the buttons: an agreement, a notice. */
  top?: ReactNode;
  /** Left of the buttons, which then take no more room than they need: a `FootSum`. */
  sum?: ReactNode;
  /** The buttons, which all foot bars show alike. Without a sum they share the row, or two if they are long. */
  children: ReactNode;
}

/**
 * What stays at a page's foot:
 * `<FootBar sum={<FootSum amount={total} />}><Button type="primary" …>提交订单</Button></FootBar>`.
 */
export function FootBar({ top, sum, children }: FootBarProps) {
  const room = use(BottomInset);
  const buttons = Children.toArray(children).filter((child): child is ReactElement<ButtonProps> =>
    isValidElement(child),
  );
  return (
    <View style={[styles.foot, { marginBottom: -room, paddingBottom: room }]}>
      {top ? <View style={styles.top}>{top}</View> : null}
      <View style={styles.row}>
        {sum ? <View style={styles.sum}>{sum}</View> : null}
        {buttons.map(button => (
          <View
            key={button.key}
            style={sum ? styles.button : { flexGrow: 1, minWidth: `${88 / buttons.length}%` }}
          >
            {cloneElement(button, { size: buttons.length > 2 ? 'medium' : 'large', capsule: true })}
          </View>
        ))}
      </View>
    </View>
  );
}

interface FootSumProps {
  /** In yuan. */
  amount?: number;
  /** Stands for an amount that isn't known yet, dashes when absent. */
  unknown?: string;
  /** Of the amount. */
  color?: string;
  /** What is paid in points beside it, or in place of it. */
  points?: number;
  /** Two decimals, also where they are zeros. */
  padFloat?: boolean;
  /** Before the amount, "合计：" when absent. */
  label?: ReactNode;
  /** Below the amount. */
  note?: ReactNode;
  /** At the right end. */
  details?: SumDetailsProps;
}

/** What is to pay. */
export const FootSum = ({
  amount,
  unknown = '--',
  color = themes.$primaryColorRed,
  points,
  padFloat,
  label,
  note,
  details,
}: FootSumProps) => (
  <View style={styles.line}>
    <View style={styles.amounts}>
      <View style={styles.words}>
        <Text style={styles.note}>
          {label ?? <FormattedMessage id="app.page.sum" defaultMessage="合计：" />}
        </Text>
        {amount === undefined ? (
          <Text style={[styles.money, { color }]}>{unknown}</Text>
        ) : points || padFloat ? (
          <PaidPrice cash={amount} points={formatPointNumber({ point: points })} size={20} bold />
        ) : (
          <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.money, { color }]}>
            {yuan(amount)}
          </Text>
        )}
      </View>
      {note ? <Text style={styles.note}>{note}</Text> : null}
    </View>
    {details ? <SumDetails {...details} /> : null}
  </View>
);

interface SumDetailsProps {
  /** "明细" when absent. */
  label?: ReactNode;
  isOpen: boolean;
  onPress: () => void;
  /** Turns with the sum when absent. The mall's always points down. */
  arrow?: IconName;
}

/** Shows what a sum is made of. */
export const SumDetails = ({
  label,
  isOpen,
  onPress,
  arrow = isOpen ? 'icon-down' : 'icon-up',
}: SumDetailsProps) => (
  <PressArea reach={12} aria-expanded={isOpen} onPress={onPress} style={styles.details}>
    <Text style={styles.note}>
      {label ?? <FormattedMessage id="app.page.details" defaultMessage="明细" />}
    </Text>
    <Icon type={arrow} size={12} color={themes.$colorBtnText} />
  </PressArea>
);

const styles = createStyle({
  foot: { backgroundColor: '$white', boxShadow: '0px -2px 8px rgba(15, 32, 99, 0.06)' },
  top: { paddingTop: 8, paddingHorizontal: 12 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 10,
    minHeight: 56,
    padding: 8,
    paddingHorizontal: 12,
  },
  sum: { flex: 1 },
  button: { minWidth: 104 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 10 },
  amounts: { flexShrink: 1, alignItems: 'flex-end' },
  words: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'flex-end',
    columnGap: 4,
  },
  note: { text: 'note' },
  money: { text: 'figure', flexShrink: 1 },
  details: { flexDirection: 'row', alignItems: 'center', gap: 2 },
});
