import { type ReactNode, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { differing } from '@/kit/list/differing';
import { createStyle } from '@/utils/theme';
import { toPages } from '@/utils/to-pages';
import { FeedEnd, WhenNear } from './page-scroll';

interface WaterfallProps<Entry> {
  data: Entry[];
  keyOf: (entry: Entry, index: number) => string | number;
  renderItem: (entry: Entry) => ReactNode;
  /** Called when the reader comes near the end; again as long as they are there. */
  onEndReached?: () => void;
  /** Below both columns. */
  footer?: ReactNode;
  /** Side by side in rows, each as high as its higher card. */
  isEqualHigh?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** How many cards of a column are drawn and left out together. */
const BLOCK = 5;
/** Of a card that hasn't been measured. */
const USUAL_HEIGHT = 240;

/**
 * Cards of unequal heights in two columns, the next one always into the shorter column. It scrolls with the
 * `PageScroll` around it, and draws only what is near the reader.
 */
export function Waterfall<Entry>({
  data,
  keyOf,
  renderItem,
  onEndReached,
  footer,
  isEqualHigh,
  style,
}: WaterfallProps<Entry>) {
  // By place, since feeds only grow at their end. A card that has found its column stays there.
  const [heights] = useState<number[]>(() => []);
  const [columnOf] = useState<(0 | 1)[]>(() => []);
  if (data.length < columnOf.length) columnOf.length = 0;

  const sums: [number, number] = [0, 0];
  const columns: [number[], number[]] = [[], []];
  data.forEach((_, index) => {
    const column = columnOf[index] ?? (sums[0] <= sums[1] ? 0 : 1);
    columnOf[index] = column;
    columns[column].push(index);
    sums[column] += heights[index] ?? USUAL_HEIGHT;
  });

  const keys = differing(data.map((entry, index) => String(keyOf(entry, index))));
  const draw = (index: number) => {
    const entry = data[index] as Entry;
    return (
      <View
        key={keys[index]}
        onLayout={({ nativeEvent }) => {
          heights[index] = nativeEvent.layout.height;
        }}
      >
        {renderItem(entry)}
      </View>
    );
  };
  return (
    <View style={style}>
      {isEqualHigh ? (
        toPages([...data.keys()], 2 * BLOCK).map((block, place) => (
          <WhenNear key={block[0]} height={BLOCK * USUAL_HEIGHT} isFirst={place === 0}>
            {toPages(block, 2).map(row => (
              <View key={row[0]} style={styles.columns}>
                {row.map(draw)}
              </View>
            ))}
          </WhenNear>
        ))
      ) : (
        <View style={styles.columns}>
          {columns.map((indexes, column) => (
            <View key={column}>
              {toPages(indexes, BLOCK).map((block, place) => (
                <WhenNear key={block[0]} height={block.length * USUAL_HEIGHT} isFirst={place === 0}>
                  {block.map(draw)}
                </WhenNear>
              ))}
            </View>
          ))}
        </View>
      )}
      {onEndReached ? <FeedEnd onReach={onEndReached}>{footer}</FeedEnd> : footer}
    </View>
  );
}

const styles = createStyle({
  columns: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 12 },
});
