/*
 * Lays out short facts in a row of equally wide cells, each with a caption above its value. One
 * component draws every cell it gets and puts "--" where a value is missing. The other drops cells
 * without a value first and leaves the drawing to the former, so with nothing known it renders
 * neither cells nor line.
 */
import { Text, View } from 'react-native';
import { DashedLine } from '@/components/layout/dashed-line';
import { FormattedMessage, type MessageDescriptor } from '@/i18n/intl';
import { textColumn } from '@/kit/inert';
import { createStyle } from '@/utils/theme';

/**
 * `name.id` is also the React key, so a message may occur only once in a row. A line break in
 * `value` starts a new text line.
 */
export interface GroundCell {
  name: MessageDescriptor;
  value?: string;
  /** Highlights where the user goes next, once it is known. */
  isNext?: boolean;
}

/** Where to go at the airport, in large letters. */
export const GroundCells = ({ cells }: { cells: GroundCell[] }) => (
  <View style={styles.cells}>
    {cells.map(({ name, value, ...cell }) => {
      // A cell that shows "--" isn't highlighted, even if it is marked as next.
      const isNext = cell.isNext && !!value;
      const parts = (value || '--').split('\n');
      // One long line shrinks the whole cell: "T2\nA10-A15" has a part of 7 characters, so both
      // lines get the body size. That style comes last in the list and therefore also overrides
      // the large size of a highlighted cell.
      const isLong = parts.some(part => part.length > 5);
      return (
        <View key={name.id} {...textColumn} style={[styles.cell, isNext && styles.next]}>
          <FormattedMessage {...name} style={[styles.name, isNext && styles.white]} />
          {parts.map(part => (
            <Text
              key={part}
              maxFontSizeMultiplier={1.2}
              style={[styles.value, isNext && [styles.large, styles.white], isLong && styles.longValue]}
            >
              {part}
            </Text>
          ))}
        </View>
      );
    })}
  </View>
);

/** Only the cells with a value, below a line. */
export function KnownGroundCells({ cells }: { cells: GroundCell[] }) {
  const known = cells.filter(({ value }) => value);
  if (!known.length) return null;
  return (
    <>
      <DashedLine />
      <GroundCells cells={known} />
    </>
  );
}

const styles = createStyle({
  cells: { flexDirection: 'row', gap: 4, paddingHorizontal: 8, paddingBottom: 12 },
  cell: {
    flex: 1,
    alignItems: 'center',
    paddingHorizontal: 2,
    paddingVertical: 8,
    borderRadius: '$radius_common',
  },
  next: { backgroundColor: '$primaryColor' },
  name: { text: 'hint', marginBottom: 4, lineHeight: 16, textAlign: 'center' },
  value: { text: 'figure', textAlign: 'center', fontVariant: ['tabular-nums'] },
  longValue: { size: 'body' },
  large: { size: 'display' },
  white: { color: '$white' },
});
