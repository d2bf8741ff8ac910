import { type Ref, useRef } from 'react';
import type { FlatList, FlatListProps, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { LongList } from '@/kit/list/long-list';

export interface CommonFlatListProps<Row> extends FlatListProps<Row> {
  /** Called when the user scrolls near the end, and at once when the rows leave room that nobody could scroll. */
  onEndReached?: FlatListProps<Row>['onEndReached'];
  ref?: Ref<FlatList<Row>>;
}

type End = { distanceFromEnd: number };

/** A list that draws only what is near the screen. `PagedList` is the one for `usePagination`. */
export function CommonFlatList<Row>({ onEndReached, onScroll, ...props }: CommonFlatListProps<Row>) {
  // The platform's list tells of a near end once, also before anybody scrolled. Momentum says nothing about
  // that: browsers have no such events, and a slow drag has none either.
  const scrolled = useRef(false);
  const waiting = useRef<End>(undefined);

  function reach(end: End) {
    scrolled.current = false;
    waiting.current = undefined;
    onEndReached?.(end);
  }

  return (
    <LongList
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
