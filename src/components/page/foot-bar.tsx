import { Children, cloneElement, isValidElement, type ReactElement, type ReactNode, use } from 'react';
import { Text, useWindowDimensions, View } from 'react-native';
import { BottomInset } from '@/app/shell/safe-area-view';
import { FormattedMessage } from '@/i18n/intl';
import { formatPrice } from '@/i18n/price';
import type { ButtonProps } from '@/kit/button/button';
import { PressArea } from '@/kit/press-area';
import { formatPointNumber } from '@/utils/numbers';
import { createStyle, themes } from '@/utils/theme';
import { Icon, type IconName } from '../icon/icon';
import { PaidPrice } from '../order/paid-price';

/** At large font sizes, buttons that leave a sum less than this move below it. Multiplied by the increase in size. */
const EXTRA_SUM_WIDTH = 164;

interface FootBarProps {
  /** Above the buttons, such as an agreement or a notice. */
  top?: ReactNode;
  /** Left of the buttons: a `FootSum`. */
  sum?: ReactNode;
  /** `Button`s. The bar sets their size. Without a sum they fill the row. */
  children: ReactNode;
}

/**
 * Bar at the bottom of a page:
 * `<FootBar sum={<FootSum amount={total} />}><Button type="primary" …>提交订单</Button></FootBar>`.
 */
export function FootBar({ top, sum, children }: FootBarProps) {
  const inset = use(BottomInset);
  const { fontScale } = useWindowDimensions();
  const buttons = Children.toArray(children).filter((child): child is ReactElement<ButtonProps> =>
    isValidElement(child),
  );
  return (
    <View style={[styles.foot, { marginBottom: -inset, paddingBottom: inset }]}>
      {top ? <View style={styles.top}>{top}</View> : null}
      <View style={styles.row}>
        {sum ? (
          <View style={[styles.sum, { minWidth: EXTRA_SUM_WIDTH * (fontScale - 1) }]}>{sum}</View>
        ) : null}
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
  /** Shown while there is no amount. */
  unknown?: string;
  color?: string;
  /** Points to pay in addition to the amount, or instead of it. */
  points?: number;
  /** Always shows two decimals. */
  padFloat?: boolean;
  /** Before the amount, by default "合计：". */
  label?: ReactNode;
  note?: ReactNode;
  /** Button at the right end that shows what the sum consists of. */
  details?: SumDetailsProps;
  /** At the left end of the bar instead of next to the buttons. */
  isAtStart?: boolean;
}

/** Shows the amount to pay. */
export const FootSum = ({
  amount,
  unknown = '--',
  color = themes.$primaryColorRed,
  points,
  padFloat,
  label,
  note,
  details,
  isAtStart,
}: FootSumProps) => (
  <View style={[styles.line, isAtStart && styles.lineAtStart]}>
    <View style={[styles.amounts, isAtStart && styles.amountsAtStart]}>
      <View style={styles.words}>
        <Text style={styles.note}>
          {label ?? <FormattedMessage id="app.page.sum" defaultMessage="合计：" />}
        </Text>
        {amount === undefined ? (
          <Text style={[styles.money, { color }]}>{unknown}</Text>
        ) : points || padFloat ? (
          <PaidPrice cash={amount} points={formatPointNumber({ point: points })} size={20} bold />
        ) : (
          <Text
            numberOfLines={1}
            adjustsFontSizeToFit
            maxFontSizeMultiplier={1.3}
            style={[styles.money, { color }]}
          >
            <Text style={styles.sign}>¥</Text>
            {formatPrice({ price: amount, isSimple: true })}
          </Text>
        )}
      </View>
      {note ? <Text style={styles.note}>{note}</Text> : null}
    </View>
    {details ? <SumDetails {...details} /> : null}
  </View>
);

interface SumDetailsProps {
  /** By default "明细". */
  label?: ReactNode;
  isOpen: boolean;
  onPress: () => void;
  /** By default it depends on `isOpen`. In the mall it always points down. */
  arrow?: IconName;
}

/** Button that expands the details of a sum. */
export const SumDetails = ({
  label,
  isOpen,
  onPress,
  arrow = isOpen ? 'icon-down' : 'icon-up',
}: SumDetailsProps) => (
  <PressArea hitSlop={12} aria-expanded={isOpen} onPress={onPress} style={styles.details}>
    <Text style={styles.note}>
      {label ?? <FormattedMessage id="app.page.details" defaultMessage="明细" />}
    </Text>
    <Icon type={arrow} size={12} color={themes.$colorBtnText} />
  </PressArea>
);

const styles = createStyle({
  foot: {
    // Not in the row: phones would include it in the percentages of the buttons.
    paddingHorizontal: 12,
    backgroundColor: '$white',
    boxShadow: '0px -2px 8px rgba(15, 32, 99, 0.06)',
  },
  top: { paddingTop: 8 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 10,
    minHeight: 56,
    paddingVertical: 8,
  },
  sum: { flex: 1 },
  button: { minWidth: 104 },
  // Wraps at large font sizes, so that the amount isn't cut off.
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: 10,
  },
  lineAtStart: { justifyContent: 'flex-start' },
  amounts: { flexShrink: 1, alignItems: 'flex-end' },
  amountsAtStart: { alignItems: 'flex-start' },
  words: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'flex-end',
    columnGap: 4,
  },
  note: { text: 'note' },
  money: { text: 'figure', flexShrink: 1 },
  sign: { fontSize: 14 },
  details: { flexDirection: 'row', alignItems: 'center', gap: 2 },
});
