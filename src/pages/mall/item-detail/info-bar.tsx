/*
 * Lays out one row of the item page: a label column, a value that takes the remaining width, and
 * an optional line and arrow. The label column grows with the user's font size, and the line
 * starts where the value does.
 */
import type { ReactNode } from 'react';
import { Text, useWindowDimensions, View } from 'react-native';
import { Icon } from '@/components/icon/icon';
import { createStyle, themes } from '@/utils/theme';

interface InfoBarProps {
  label: ReactNode;
  /** Draws a line above the bar. */
  hasLine?: boolean;
  /** Set if the bar can be pressed. */
  hasArrow?: boolean;
  children?: ReactNode;
}

/** Row with a label and a value. */
export function InfoBar({ label, hasLine, hasArrow, children }: InfoBarProps) {
  const { fontScale } = useWindowDimensions();
  // At a font scale of 1.5 the label is 96 wide and the line starts at 104.
  const width = 64 * fontScale;
  return (
    <View style={styles.bar}>
      {hasLine ? <View style={[styles.line, { left: width + GAP }]} /> : null}
      <Text style={[styles.label, { width }]}>{label}</Text>
      <View style={styles.value}>{children}</View>
      {hasArrow ? <Icon type="right" size={12} color={themes.$colorTextNote} /> : null}
    </View>
  );
}

/**
 * Shared by the row's gap and the line's offset, which keeps line and value aligned.
 */
const GAP = 8;

const styles = createStyle({
  bar: { flexDirection: 'row', alignItems: 'center', gap: GAP, minHeight: 44, paddingVertical: 11 },
  line: { position: 'absolute', top: 0, right: 0, height: 0.5, backgroundColor: '$colorBorder' },
  label: { text: 'quiet', alignSelf: 'flex-start' },
  value: { flex: 1 },
});
