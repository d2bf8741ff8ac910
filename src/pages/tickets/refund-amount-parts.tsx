import { Children, type ReactNode, useState } from 'react';
import { Text, View } from 'react-native';
import { Icon } from '@/components/icon/icon';
import { DashedLine } from '@/components/layout/dashed-line';
import { FormatFee } from '@/components/price/format-fee';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { createStyle, themes } from '@/utils/theme';
import { HeadLine } from './fare-lines';

export interface CashAndPoints {
  cash: number;
  point: number;
}

const POINTS_COLOR = themes.$pointYellow;

interface ExpandableAmountProps {
  title: string;
  note?: ReactNode;
  value: ReactNode;
  /** Ends in a dashed line, which sets off the totals. */
  isLast?: boolean;
  children: ReactNode;
}

/** An amount that expands to its parts, if there are any. */
export function ExpandableAmount({ title, note, value, isLast, children }: ExpandableAmountProps) {
  const [isOpen, setIsOpen] = useState(false);
  const details = Children.toArray(children);
  return (
    <View style={!isLast && styles.row}>
      <PressArea
        disabled={!details.length}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.head}
      >
        <View style={styles.words}>
          <Text style={styles.title}>{title}</Text>
          {note ? <Text style={styles.note}>{note}</Text> : null}
        </View>
        {value}
        {details.length ? (
          <Icon type={isOpen ? 'icon-up' : 'icon-down'} size={12} color={themes.$lightGray} />
        ) : null}
      </PressArea>
      {isOpen ? <View style={styles.details}>{details}</View> : null}
      {isLast ? <DashedLine style={styles.cut} /> : null}
    </View>
  );
}

interface PaidProps {
  sum: CashAndPoints;
  hasChangeFees: boolean;
  children: ReactNode;
}

/** The amount paid for the refundable flights. */
export function Paid({ sum, hasChangeFees, children }: PaidProps) {
  const { formatMessage } = useIntl();
  return (
    <ExpandableAmount
      title={formatMessage({ id: 'tickets.refund.paid', defaultMessage: '可退航段实际支付' })}
      note={
        hasChangeFees ? (
          <FormattedMessage
            id="tickets.refund.withoutFee"
            defaultMessage="（不包含改期手续费）"
            style={styles.text}
          />
        ) : null
      }
      value={<Sum {...sum} />}
    >
      {children}
    </ExpandableAmount>
  );
}

interface LineProps {
  title: string;
  value: ReactNode;
  onPress?: () => void;
}

/** A row beside the expandable amounts. With `onPress` it opens something. */
export const Line = ({ title, value, onPress }: LineProps) => (
  <PressArea disabled={!onPress} onPress={onPress} style={[styles.row, styles.head]}>
    <Text style={[styles.title, styles.words]}>{title}</Text>
    {value}
    {onPress ? <Icon type="icon-right" size={12} color={themes.$lightGray} /> : null}
  </PressArea>
);

/** An amount of money, and points if there are any. */
export const Sum = ({ cash, point }: CashAndPoints) => (
  <View style={styles.sum}>
    <FormatFee fee={cash} padFloat={false} />
    {point > 0 ? (
      <>
        <Text style={styles.points}>+</Text>
        <Icon type="icon-jifenguanli" size={14} color={POINTS_COLOR} />
        <Text style={styles.points}>{point}</Text>
      </>
    ) : null}
  </View>
);

/** The amount of money withheld. */
export function Withheld({ cash, size }: { cash: number; size?: number }) {
  const { getCurrency } = useIntl();
  const sign = cash > 0 ? `-${getCurrency()}` : undefined;
  return (
    <FormatFee
      fee={cash}
      sign={sign}
      size={size}
      padFloat={false}
      color={size ? themes.$lightGray : undefined}
    />
  );
}

export const WithheldPoints = ({ point }: { point: number }) => <Text style={styles.points}>-{point}</Text>;

export const Detail = ({ name, value }: { name?: ReactNode; value: ReactNode }) => (
  <View style={styles.detail}>
    <Text style={[styles.text, styles.words]}>{name}</Text>
    <Text style={styles.text}>{value}</Text>
  </View>
);

export const SmallFee = ({ fee }: { fee: number }) => (
  <FormatFee fee={fee} size={12} padFloat={false} color={themes.$lightGray} />
);

/** Gift card payment for a product that tickets were exchanged for. */
export const PaidByCards = ({ fee }: { fee: number }) =>
  fee > 0 ? (
    <Detail
      name={<FormattedMessage id="tickets.refund.byCards" defaultMessage="礼品卡支付" />}
      value={<SmallFee fee={fee} />}
    />
  ) : null;

/** Extras of one type, with a line for each. */
export const Extras = ({ name, money, lines }: { name: string; money: number; lines: string[] }) => (
  <View>
    <HeadLine name={name} total={money} />
    {lines.map((line, index) => (
      <Text key={index} style={styles.text}>
        {line}
      </Text>
    ))}
  </View>
);

/** The total refund, by means of payment. */
export const RefundTotals = ({ cash, card, point }: CashAndPoints & { card: number }) => (
  <View style={styles.totals}>
    <View style={styles.total}>
      <FormattedMessage id="tickets.refund.back" defaultMessage="预计退还合计：" style={styles.text} />
      <FormatFee fee={cash} size={20} bold padFloat={false} />
    </View>
    {card > 0 ? (
      <View style={styles.total}>
        <FormattedMessage id="tickets.refund.cardsBack" defaultMessage="退还礼品卡：" style={styles.text} />
        <FormatFee fee={card} padFloat={false} />
      </View>
    ) : null}
    {point > 0 ? (
      <View style={styles.total}>
        <FormattedMessage id="tickets.refund.pointsBack" defaultMessage="退还积分：" style={styles.text} />
        <Text style={styles.points}>{point}</Text>
      </View>
    ) : null}
  </View>
);

const styles = createStyle({
  row: { paddingBottom: 12, borderBottomWidth: 0.5, borderColor: '$colorBorder' },
  cut: { marginTop: 12, marginHorizontal: -12, marginBottom: -12 },
  // At large font sizes, a long value moves below its title.
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'flex-end',
    gap: 8,
    minHeight: 24,
  },
  words: { flex: 1, minWidth: '30%' },
  title: { text: 'body' },
  note: { text: 'hint', color: '$noticeText' },
  details: {
    gap: 8,
    marginTop: 8,
    padding: 12,
    borderRadius: '$radius_common',
    backgroundColor: '$panelBackground',
  },
  detail: { flexDirection: 'row', gap: 12 },
  text: { text: 'hint' },
  sum: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  points: { text: 'large', color: POINTS_COLOR },
  totals: { alignItems: 'flex-end', gap: 4 },
  total: { flexDirection: 'row', alignItems: 'baseline' },
});
