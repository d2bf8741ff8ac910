import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { Chips } from '@/kit/chips/chips';
import { createStyle } from '@/utils/theme';

interface FilterSectionProps {
  title: string;
  children: ReactNode;
}

export const FilterSection = ({ title, children }: FilterSectionProps) => (
  <View role="group" aria-label={title} style={styles.section}>
    <Text style={styles.title}>{title}</Text>
    <View style={styles.options}>{children}</View>
  </View>
);

interface FilterChipsProps {
  options: readonly { key: string; title: () => string }[];
  value?: string;
  /** Called with nothing when the chosen chip is pressed. */
  onChange: (value?: string) => void;
}

/** One choice among chips, or none. */
export const FilterChips = ({ options, value, onChange }: FilterChipsProps) =>
  options.map(({ key, title }) => {
    const isChosen = key === value;
    return (
      <View key={key} style={styles.third}>
        <Chips
          selected={isChosen}
          onChange={() => onChange(isChosen ? undefined : key)}
          style={[styles.chip, isChosen ? styles.chosen : styles.free]}
          textStyle={!isChosen && styles.freeText}
        >
          {title()}
        </Chips>
      </View>
    );
  });

const styles = createStyle({
  section: { paddingBottom: 24 },
  title: { text: 'title' },
  options: { flexDirection: 'row', flexWrap: 'wrap', margin: -4, marginTop: 8 },
  third: { width: '33.33%', padding: 4 },
  chip: { height: 32, paddingHorizontal: 4, borderWidth: 1, borderRadius: '$radius_sm' },
  chosen: { backgroundColor: '$white' },
  free: { borderColor: '$lightGrayBg', backgroundColor: '$lightGrayBg' },
  freeText: { color: '$colorBtnText' },
});
