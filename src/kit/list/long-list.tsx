import { memo, type Ref, useCallback } from 'react';
import {
  FlatList,
  type FlatListProps,
  InteractionManager,
  type ListRenderItem,
  type ListRenderItemInfo,
} from 'react-native';
import { isWeb } from '../platform';

// A browser's list asks for more rows when the browser is idle. A busy one never is, unless there is a deadline.
if (isWeb) InteractionManager.setDeadline(16);

interface LongListProps<Row> extends FlatListProps<Row> {
  ref?: Ref<FlatList<Row>>;
}

/**
 * Rows of which only those near the screen are drawn. A `renderItem` that stays the same function also spares
 * them the redrawing of their page, as when a sheet opens over it.
 */
export function LongList<Row>({ renderItem, extraData, ...props }: LongListProps<Row>) {
  const draw = useCallback(
    (info: ListRenderItemInfo<Row>) => <Cell {...info} draw={renderItem as Draw} extraData={extraData} />,
    [renderItem, extraData],
  );
  return (
    <FlatList
      // Ten screens on both sides, ten rows at a time, are too much for a browser to lay out while it scrolls.
      {...(isWeb && { windowSize: 7, maxToRenderPerBatch: 5 })}
      {...props}
      extraData={extraData}
      renderItem={renderItem && draw}
    />
  );
}

type Draw = ListRenderItem<unknown>;

/** The browser's list draws every row again whenever new ones come near. On a slow phone that takes a third of a second. */
const Cell = memo(function Cell({
  draw,
  ...info
}: ListRenderItemInfo<unknown> & { draw: Draw; extraData: unknown }) {
  return draw(info);
});
