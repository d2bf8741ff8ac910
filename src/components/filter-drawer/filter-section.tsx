/*
 * Arranges filters as titled groups of chips that wrap over several lines. A chip only displays
 * `isChosen` and reports presses; the selected value stays with the parent. `FilterChips` adds the
 * rule for a single choice on top of `FilterChip`, which can be used directly where several may be
 * selected.
 */
import type { ReactNode } from 'react';
import { Text, useWindowDimensions, View } from 'react-native';
import { Chips } from '@/kit/chips/chips';
import { createStyle } from '@/utils/theme';

interface FilterSectionProps {
  title: string;
  /** At the right end of the title's line. */
  aside?: ReactNode;
  children: ReactNode;
}

export const FilterSection = ({ title, aside, children }: FilterSectionProps) => (
  <View role="group" aria-label={title} style={styles.section}>
    <View style={styles.head}>
      <Text style={styles.title}>{title}</Text>
      {aside}
    </View>
    <View style={styles.options}>{children}</View>
  </View>
);

interface FilterChipProps {
  title: string;
  isChosen: boolean;
  /** Keeps a selected chip white instead of tinting it. */
  isWhite?: boolean;
  onPress: () => void;
}

export function FilterChip({ title, isChosen, isWhite, onPress }: FilterChipProps) {
  // Large system fonts get two chips per line instead of three, to leave room for the text. The
  // switch comes above 1.2, so a scale of exactly 1.2 still has three.
  const { fontScale } = useWindowDimensions();
  // Later styles win, so `free` makes an unselected chip white with a white border in any case,
  // and `isWhite` matters for a selected one only.
  return (
    <View style={[styles.place, { width: fontScale > 1.2 ? '50%' : '33.33%' }]}>
      <Chips
        selected={isChosen}
        onChange={onPress}
        style={[styles.chip, isWhite && styles.white, !isChosen && styles.free]}
        textStyle={!isChosen && styles.freeText}
      >
        {title}
      </Chips>
    </View>
  );
}

interface FilterChipsProps {
  /**
   * `title` is a function so that its text is looked up on each render and not once when the
   * options are defined. Keys must be unique, since they identify the selected chip.
   */
  options: readonly { key: string; title: () => string }[];
  value?: string;
  /** Called with undefined when the selected chip is pressed. */
  onChange: (value?: string) => void;
}

/** Chips of which at most one is selected. */
export const FilterChips = ({ options, value, onChange }: FilterChipsProps) =>
  options.map(({ key, title }) => (
    <FilterChip
      key={key}
      title={title()}
      isChosen={key === value}
      isWhite
      onPress={() => onChange(key === value ? undefined : key)}
    />
  ));

/**
 * The margin of -6 cancels the padding of the outer chips, which then align with the title.
 * Neighbouring chips are 12 apart, and so are title and chips: 6 from `marginTop` plus 6 of
 * padding.
 */
const styles = createStyle({
  section: { paddingBottom: 24 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  title: { text: 'title' },
  options: { flexDirection: 'row', flexWrap: 'wrap', margin: -6, marginTop: 6 },
  place: { padding: 6 },
  chip: { height: 32, paddingHorizontal: 4, borderWidth: 1, borderRadius: '$radius_sm' },
  white: { backgroundColor: '$white' },
  free: { borderColor: '$white', backgroundColor: '$white' },
  freeText: { color: '$colorBtnText' },
});
