/*
 * Lays out an extra service as a row with a line above it: the title and note on the left, a value
 * on the right, and any details underneath.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { PressArea } from '@/kit/press-area';
import { createStyle } from '@/utils/theme';

interface ExtraRowProps {
  /**
   * Placed straight into a `View`, so a plain string has to be wrapped in `Text` by the caller, as
   * React Native requires.
   */
  title: ReactNode;
  /** Under the title. */
  note?: ReactNode;
  /** At the right end. */
  value?: ReactNode;
  /**
   * Makes the whole heading pressable, including `value`. The children stay outside the press
   * area, so touching the details doesn't trigger it.
   */
  onPress?: () => void;
  /** What belongs to the extra once it is chosen. */
  children?: ReactNode;
}

/** One of the extra services. */
export function ExtraRow({ title, note, value, onPress, children }: ExtraRowProps) {
  const heading = (
    <>
      <View style={styles.words}>
        <View style={styles.title}>{title}</View>
        {note ? <Text style={styles.note}>{note}</Text> : null}
      </View>
      {value}
    </>
  );
  return (
    <View style={styles.row}>
      {onPress ? (
        <PressArea onPress={onPress} style={styles.heading}>
          {heading}
        </PressArea>
      ) : (
        <View style={styles.heading}>{heading}</View>
      )}
      {children}
    </View>
  );
}

const styles = createStyle({
  row: { marginTop: 12, paddingTop: 12, borderTopWidth: 0.5, borderColor: '$colorBorder' },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 24 },
  words: { flex: 1, gap: 2 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  note: { text: 'hint' },
});
