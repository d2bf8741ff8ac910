import type { ReactNode } from 'react';
import { Text, useWindowDimensions, View } from 'react-native';
import { createStyle } from '@/utils/theme';

/** Row of values, each below its label. */
export const Figures = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>;

interface FigureProps {
  label: ReactNode;
  isHighlighted?: boolean;
  children: ReactNode;
}

/** Width of a time with seconds. It is scaled with the phone's font size. */
const MIN_WIDTH = 64;

export function Figure({ label, isHighlighted, children }: FigureProps) {
  const { fontScale } = useWindowDimensions();
  return (
    <View style={[styles.figure, { minWidth: MIN_WIDTH * fontScale }]}>
      <Text style={styles.label}>{label}</Text>
      <Text style={[styles.value, isHighlighted && styles.main]}>{children}</Text>
    </View>
  );
}

const styles = createStyle({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  figure: { flex: 1, gap: 4 },
  label: { text: 'hint' },
  value: { text: 'body' },
  main: { color: '$primaryColor', fontWeight: '600' },
});
