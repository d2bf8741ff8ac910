import { memo, type Ref } from 'react';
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
 * Rows of which only those near the screen are drawn, and each only once: until its item changes, or one of
 * what `extraData` lists. It names all else that rows show or use:
 *
 *     <LongList data={items} extraData={[isEdited, selected]} renderItem={…} />
 */
export function LongList<Row>({ renderItem, extraData, ...props }: LongListProps<Row>) {
  return (
    <FlatList
      // Ten screens on both sides, ten rows at a time, are too much for a browser to lay out while it scrolls.
      {...(isWeb && { windowSize: 7, maxToRenderPerBatch: 5 })}
      {...props}
      renderItem={
        renderItem &&
        ((info: ListRenderItemInfo<Row>) => (
          <Cell {...info} draw={renderItem as Draw} extraData={extraData} />
        ))
      }
    />
  );
}

type Draw = ListRenderItem<unknown>;
interface CellProps extends ListRenderItemInfo<unknown> {
  draw: Draw;
  extraData: unknown;
}

const isSame = (one: unknown, other: unknown) =>
  Object.is(one, other) ||
  (Array.isArray(one) &&
    Array.isArray(other) &&
    one.length === other.length &&
    one.every((value, index) => Object.is(value, other[index])));

/**
 * The platform's list draws every row again for each new page, and a browser's whenever rows come near. On a
 * slow phone that takes a third of a second.
 */
const Cell = memo(
  function Cell({ draw, extraData: _, ...info }: CellProps) {
    return draw(info);
  },
  (one, other) =>
    one.item === other.item && one.index === other.index && isSame(one.extraData, other.extraData),
);
