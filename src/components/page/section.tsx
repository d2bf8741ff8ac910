import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { FormattedMessage } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { createStyle } from '@/utils/theme';
import { PelsaClipboard } from '../clipboard/pelsa-clipboard';
import { Icon } from '../icon/icon';

interface SectionProps {
  title?: string;
  /** Next to the title. */
  note?: ReactNode;
  /** At the right end of the title's line. */
  aside?: ReactNode;
  /** Marks the title with an asterisk. */
  isRequired?: boolean;
  /** For `Row`s as children: they have their own padding and borders. */
  isList?: boolean;
  /** Leaves out the padding. */
  isFull?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** White card: `<Section title="订单信息"><Fact label="订单编号" copy={orderNo} /></Section>`. */
export const Section = ({
  title,
  note,
  aside,
  isRequired,
  isList,
  isFull,
  style,
  children,
}: SectionProps) => (
  <View style={[styles.card, style]}>
    {title ? (
      <View style={[styles.head, !isList && styles.line]}>
        <Text role="heading" style={styles.title}>
          {title}
          {isRequired ? <Text style={styles.required}> *</Text> : null}
        </Text>
        {typeof note === 'string' ? <Text style={styles.note}>{note}</Text> : note}
        {typeof aside === 'string' ? <Text style={[styles.note, styles.aside]}>{aside}</Text> : aside}
      </View>
    ) : null}
    {isFull ? (
      children
    ) : (
      <View style={isList ? [styles.list, !title && styles.alone] : styles.body}>{children}</View>
    )}
  </View>
);

/** Grey box within a card. */
export const Inset = ({ style, children }: Pick<SectionProps, 'style' | 'children'>) => (
  <View style={[styles.inset, style]}>{children}</View>
);

interface RowProps {
  label: ReactNode;
  /** Below the label. */
  note?: ReactNode;
  value?: ReactNode;
  onPress?: () => void;
  /** Replaces the arrow of a pressable row. */
  mark?: ReactNode;
  /** A press expands and collapses the children. */
  isExpandable?: boolean;
  /** For lists of settings. */
  isTall?: boolean;
  children?: ReactNode;
}

/** Row of a list card: `<Section isList><Row label="地址管理" onPress={…} /></Section>`. */
export function Row({ label, note, value, onPress, mark, isExpandable, isTall, children }: RowProps) {
  const [isOpen, setIsOpen] = useState(false);
  const press = isExpandable ? () => setIsOpen(!isOpen) : onPress;
  const lineStyle = [styles.rowLine, isTall && styles.tall];
  const line = (
    <>
      <View style={styles.words}>
        <View style={styles.label}>
          {typeof label === 'string' ? <Text style={styles.labelText}>{label}</Text> : label}
        </View>
        {typeof note === 'string' ? <Text style={styles.note}>{note}</Text> : note}
      </View>
      {typeof value === 'string' ? <Text style={styles.rowValue}>{value}</Text> : value}
      {press
        ? (mark ?? (
            <Icon
              type={isExpandable ? (isOpen ? 'icon-up' : 'icon-down') : 'icon-right'}
              size={12}
              style={styles.arrow}
            />
          ))
        : null}
    </>
  );
  return (
    <View style={styles.row}>
      {press ? (
        <PressArea aria-expanded={isExpandable && isOpen} onPress={press} style={lineStyle}>
          {line}
        </PressArea>
      ) : (
        <View style={lineStyle}>{line}</View>
      )}
      {isExpandable ? isOpen && <Inset style={styles.below}>{children}</Inset> : children}
    </View>
  );
}

interface FactProps {
  label: ReactNode;
  /** Value with a copy button, instead of children. */
  copy?: string;
  /** Also shows an arrow. */
  onPress?: () => void;
  isSmall?: boolean;
  /** Maximum number of lines of the value. */
  lines?: number;
  children?: ReactNode;
}

/** Shows a label and its value. */
export const Fact = ({ label, copy, onPress, isSmall, lines, children }: FactProps) => {
  const name = [styles.name, isSmall && styles.small];
  const value = [styles.value, isSmall && styles.small];
  const fact = (
    <View style={styles.fact}>
      <Text style={name}>{label}</Text>
      <Text selectable={!!copy} numberOfLines={lines} style={value}>
        {copy ?? children}
      </Text>
      {copy ? <Copy text={copy} isSmall={isSmall} style={styles.divided} /> : null}
      {onPress ? <Icon type="icon-right" size={12} style={styles.arrow} /> : null}
    </View>
  );
  return onPress ? (
    <PressArea hitSlop={6} onPress={onPress}>
      {fact}
    </PressArea>
  ) : (
    fact
  );
};

interface CopyProps {
  text: string;
  isSmall?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const Copy = ({ text, isSmall, style }: CopyProps) => (
  <PelsaClipboard text={text} style={style}>
    <FormattedMessage
      id="trade.order.Replication"
      defaultMessage="复制"
      style={[styles.copy, isSmall && styles.small]}
    />
  </PelsaClipboard>
);

const styles = createStyle({
  card: { borderRadius: '$radius_common', backgroundColor: '$white', overflow: 'hidden' },
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 8,
    marginHorizontal: 12,
    paddingVertical: 12,
  },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: '$colorBorder' },
  title: { text: 'title' },
  required: { color: '$primaryColorRed' },
  note: { text: 'hint' },
  aside: { marginLeft: 'auto' },
  body: { gap: 12, padding: 12 },
  list: { paddingHorizontal: 12 },
  // Moves the border of the first row out of the card.
  alone: { marginTop: -StyleSheet.hairlineWidth },
  row: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: '$colorBorder' },
  rowLine: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48, paddingVertical: 10 },
  tall: { minHeight: 56 },
  // Keeps the label readable next to a long value, also at the largest font size.
  words: { flex: 1, minWidth: 56, gap: 2 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  labelText: { text: 'body', flexShrink: 1 },
  below: { marginBottom: 12 },
  rowValue: { text: 'quiet', flexShrink: 1, textAlign: 'right' },
  arrow: { color: '$colorIconAssist' },
  inset: { gap: 8, padding: 12, borderRadius: '$radius_sm', backgroundColor: '$panelBackground' },
  fact: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  name: { text: 'quiet', flexShrink: 1 },
  // A long label leaves at least this much.
  value: { text: 'body', flex: 1, minWidth: '30%', textAlign: 'right' },
  small: { size: 'small' },
  copy: { text: 'link' },
  divided: { paddingLeft: 8, borderLeftWidth: 1, borderColor: '$colorBorder' },
});
