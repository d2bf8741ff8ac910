import { type ReactNode, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { makeUnique } from '@/kit/list/make-unique';
import { createStyle } from '@/utils/theme';
import { toPages } from '@/utils/to-pages';
import { FeedEnd, WhenNear } from './page-scroll';

interface WaterfallProps<Entry> {
  data: Entry[];
  keyOf: (entry: Entry, index: number) => string | number;
  renderItem: (entry: Entry) => ReactNode;
  /** Called near the end, repeatedly while the end is visible. */
  onEndReached?: () => void;
  footer?: ReactNode;
  /** Arranges the cards in rows instead of independent columns. */
  isEqualHigh?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Number of cards per column that mount and unmount together. */
const BLOCK_SIZE = 5;
/** Estimated height of a card. */
const ESTIMATED_HEIGHT = 240;

/**
 * Masonry layout with two columns, each new card in the shorter one. It must be in a `PageScroll`, and only renders the
 * cards near the visible area.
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
  // By index, because feeds only grow at their end. Cards never change their column.
  const [heights] = useState<number[]>(() => []);
  const [columnOf] = useState<(0 | 1)[]>(() => []);
  if (data.length < columnOf.length) columnOf.length = 0;

  const sums: [number, number] = [0, 0];
  const columns: [number[], number[]] = [[], []];
  data.forEach((_, index) => {
    const column = columnOf[index] ?? (sums[0] <= sums[1] ? 0 : 1);
    columnOf[index] = column;
    columns[column].push(index);
    sums[column] += heights[index] ?? ESTIMATED_HEIGHT;
  });

  const keys = makeUnique(data.map((entry, index) => String(keyOf(entry, index))));
  const renderCard = (index: number) => {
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
        toPages([...data.keys()], 2 * BLOCK_SIZE).map((block, place) => (
          <WhenNear key={block[0]} height={BLOCK_SIZE * ESTIMATED_HEIGHT} isFirst={place === 0}>
            {toPages(block, 2).map(row => (
              <View key={row[0]} style={[styles.columns, styles.rows]}>
                {row.map(renderCard)}
              </View>
            ))}
          </WhenNear>
        ))
      ) : (
        <View style={styles.columns}>
          {columns.map((indexes, column) => (
            <View key={column}>
              {toPages(indexes, BLOCK_SIZE).map((block, place) => (
                <WhenNear key={block[0]} height={block.length * ESTIMATED_HEIGHT} isFirst={place === 0}>
                  {block.map(renderCard)}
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
  columns: { flexDirection: 'row', justifyContent: 'space-between' },
  // Designs set the margins of the columns, but not of the rows.
  rows: { paddingHorizontal: 12 },
});
