import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { createStyle } from '@/utils/theme';

/** Row of values, each below its label. */
export const Figures = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>;

interface FigureProps {
  label: ReactNode;
  isHighlighted?: boolean;
  children: ReactNode;
}

export const Figure = ({ label, isHighlighted, children }: FigureProps) => (
  <View style={styles.figure}>
    <Text style={styles.label}>{label}</Text>
    <Text style={[styles.value, isHighlighted && styles.main]}>{children}</Text>
  </View>
);

const styles = createStyle({
  row: { flexDirection: 'row', gap: 8 },
  figure: { flex: 1, gap: 4 },
  label: { text: 'hint' },
  value: { text: 'body' },
  main: { color: '$primaryColor', fontWeight: '600' },
});
