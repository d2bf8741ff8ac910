import { type Ref, useRef } from 'react';
import {
  FlatList,
  type FlatListProps,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

export interface CommonFlatListProps<Row> extends FlatListProps<Row> {
  /**
   * Asks for more rows: when the user scrolls near the end, or at once when the rows don't fill the list. The
   * list's own event also comes for a first page that is a little longer than the screen.
   */
  onEndReached?: FlatListProps<Row>['onEndReached'];
  ref?: Ref<FlatList<Row>>;
}

type End = { distanceFromEnd: number };

/** A list that draws only what is near the screen. `PagedList` is the one for `usePagination`. */
export function CommonFlatList<Row>({ onEndReached, onScroll, ...props }: CommonFlatListProps<Row>) {
  const scrolled = useRef(false);
  /** The end that was near before anybody scrolled. The list tells it only once. */
  const waiting = useRef<End>(undefined);

  function reach(end: End) {
    scrolled.current = false;
    waiting.current = undefined;
    onEndReached?.(end);
  }

  return (
    <FlatList
      onEndReachedThreshold={0.5}
      {...props}
      onEndReached={end => {
        if (scrolled.current || end.distanceFromEnd <= 0) reach(end);
        else waiting.current = end;
      }}
      onScroll={(event: NativeSyntheticEvent<NativeScrollEvent>) => {
        scrolled.current = true;
        if (waiting.current) reach(waiting.current);
        onScroll?.(event);
      }}
    />
  );
}
