import { memo, useDeferredValue } from 'react';
import { type GestureResponderEvent, Pressable, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { pressContainer } from '../inert';
import { isWeb } from '../platform';
import { useStyles } from '../theme/use-styles';
import { ROW, ROWS_AROUND, styleSheet } from './style';

interface ColumnRowsProps {
  labels: string[];
  /** Index of the centred row. */
  start: number;
  onPress: (row: number) => void;
}

/** The rows of a wheel. Pressing one scrolls to it. */
export function ColumnRows({ labels, start, onPress }: ColumnRowsProps) {
  const press = ({ nativeEvent }: GestureResponderEvent) => {
    // Relative to the first row, because the rows themselves ignore touches.
    const y = isWeb ? (nativeEvent as unknown as MouseEvent).offsetY : nativeEvent.locationY;
    onPress(Math.floor(y / ROW));
  };
  return (
    <Pressable {...pressContainer} onPress={press} style={{ cursor: 'auto' }}>
      <Rows labels={labels} start={start} />
    </Pressable>
  );
}

/** Only renders again for new labels. Renders the visible rows first, because a wheel of years has two hundred. */
const Rows = memo(
  function Rows({ labels, start }: { labels: string[]; start: number }) {
    const styles = useStyles(styleSheet);
    const whole = useDeferredValue(true, false);
    const above = whole ? 0 : Math.max(0, start - ROWS_AROUND);
    const shown = whole ? labels : labels.slice(above, start + ROWS_AROUND + 1);
    return (
      <View style={{ height: labels.length * ROW, paddingTop: above * ROW, pointerEvents: 'none' }}>
        {shown.map((label, index) => (
          <Text
            key={above + index}
            numberOfLines={1}
            maxFontSizeMultiplier={1.3}
            style={[styles.row, inBrowser.row, whole && inBrowser.snapping]}
          >
            {label}
          </Text>
        ))}
      </View>
    );
  },
  (before, now) => before.labels.join('\n') === now.labels.join('\n'),
);

const inBrowser = StyleSheet.create({
  row: isWeb ? { lineHeight: ROW } : {},
  // Safari remembers the row by its number, which changes once all rows are rendered.
  snapping: isWeb ? ({ scrollSnapAlign: 'center' } as TextStyle) : {},
});
