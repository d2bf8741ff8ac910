import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, View } from 'react-native';
import { adjustable } from '../adjustable';
import { ColumnRows } from './column-rows';
import { ROW, ROWS_AROUND } from './style';

export interface ColumnHandle {
  /** Index of the centred row, also during scrolling. */
  nearest(): number;
}

export interface ColumnProps {
  labels: string[];
  index: number;
  /** Called when scrolling ends on another row. */
  onTurn: (index: number) => void;
  ref?: Ref<ColumnHandle>;
}

/** A wheel: a list that snaps to a row. */
export function Column({ labels, index, onTurn, ref }: ColumnProps) {
  const scroller = useRef<ScrollView>(null);
  const [start] = useState({ x: 0, y: index * ROW });
  const offset = useRef(start.y);
  const nearest = () => Math.max(0, Math.min(labels.length - 1, Math.round(offset.current / ROW)));
  useImperativeHandle(ref, () => ({ nearest }));

  useEffect(() => {
    if (Math.abs(offset.current - index * ROW) < 1) return;
    offset.current = index * ROW;
    scroller.current?.scrollTo({ y: offset.current });
  }, [index]);

  const turn = (row: number) => row !== index && labels[row] !== undefined && onTurn(row);
  const follow = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    offset.current = event.nativeEvent.contentOffset.y;
  };
  return (
    <View style={{ flex: 1 }} {...adjustable({ text: labels[index] ?? '', onStep: by => turn(index + by) })}>
      <ScrollView
        ref={scroller}
        contentOffset={start}
        snapToInterval={ROW}
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={follow}
        onMomentumScrollEnd={event => {
          follow(event);
          turn(nearest());
        }}
        contentContainerStyle={{ paddingVertical: ROWS_AROUND * ROW }}
      >
        <ColumnRows labels={labels} start={index} onPress={turn} />
      </ScrollView>
    </View>
  );
}
