/*
 * Provides the building blocks of the page: a card with a heading, a row that unfolds a panel, and
 * a line with a label and its value. They hold no state and draw what their props say, sharing one
 * style sheet.
 */
import type { ReactNode } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { Icon } from '@/components/icon/icon';
import { PressArea } from '@/kit/press-area';
import { createStyle, themes } from '@/utils/theme';

interface SectionProps {
  title: string;
  /** Beside the title. */
  note?: ReactNode;
  children?: ReactNode;
}

/** A card of the page. */
export const Section = ({ title, note, children }: SectionProps) => (
  <View style={styles.card}>
    <View style={styles.heading}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {note}
    </View>
    {children}
  </View>
);

interface FoldedRowProps {
  title: string;
  /** At the right end. */
  value: ReactNode;
  /**
   * Held by the parent, which must flip it in onPress. While it is false the children aren't
   * mounted, so any state of their own is lost on folding.
   */
  isUnfolded: boolean;
  onPress: () => void;
  children?: ReactNode;
}

/** A line that unfolds what it sums up. */
export const FoldedRow = ({ title, value, isUnfolded, onPress, children }: FoldedRowProps) => (
  <View style={styles.row}>
    <PressArea aria-expanded={isUnfolded} onPress={onPress} style={styles.line}>
      <Text style={styles.label}>{title}</Text>
      <Text style={styles.value}>{value}</Text>
      <Icon type={isUnfolded ? 'icon-up' : 'icon-down'} size={12} color={themes.$colorTextNote} />
    </PressArea>
    {isUnfolded ? <View style={styles.panel}>{children}</View> : null}
  </View>
);

interface DetailProps {
  label: string;
  value?: ReactNode;
  /**
   * Applied after the base style, so its entries win over the row layout and gap.
   */
  style?: StyleProp<ViewStyle>;
}

export const Detail = ({ label, value, style }: DetailProps) => (
  <View style={[styles.detail, style]}>
    <Text style={styles.detailText}>{label}</Text>
    <Text style={[styles.detailText, styles.detailValue]}>{value}</Text>
  </View>
);

/**
 * In both kinds of line the value may shrink, so a long one wraps instead of running out of the
 * row. The label of a folded row takes the free width, which keeps the value and the arrow at the
 * right end.
 */
const styles = createStyle({
  card: { padding: 12, borderRadius: '$radius_common', backgroundColor: '$white' },
  heading: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  title: { text: 'heading' },
  row: { marginTop: 10, paddingTop: 10, borderTopWidth: 0.5, borderColor: '$colorBorder' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 28 },
  label: { text: 'body', flex: 1 },
  value: { text: 'body', flexShrink: 1, textAlign: 'right' },
  panel: {
    gap: 10,
    marginTop: 6,
    padding: 12,
    borderRadius: '$radius_sm',
    backgroundColor: '$panelBackground',
  },
  detail: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  detailText: { text: 'note' },
  detailValue: { flexShrink: 1, color: '$colorText', textAlign: 'right' },
});
