import type { ReactNode } from 'react';
import { Text, useWindowDimensions, View } from 'react-native';
import { Icon } from '@/components/icon/icon';
import { createStyle, themes } from '@/utils/theme';

interface InfoBarProps {
  label: ReactNode;
  /** It stands in something that can be pressed. */
  hasArrow?: boolean;
  /** A text fills the bar; anything else is placed as it is. */
  children?: ReactNode;
}

/** One line of what there is to know of an item: its name at the left, what it is beside it. */
export function InfoBar({ label, hasArrow, children }: InfoBarProps) {
  const { fontScale } = useWindowDimensions();
  return (
    <View style={styles.bar}>
      <Text style={[styles.label, { width: 64 * fontScale }]}>{label}</Text>
      <View style={styles.value}>{children}</View>
      {hasArrow ? <Icon type="right" size={12} color={themes.$colorTextNote} /> : null}
    </View>
  );
}

const styles = createStyle({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44, paddingVertical: 11 },
  label: { text: 'quiet', alignSelf: 'flex-start' },
  value: { flex: 1 },
});
