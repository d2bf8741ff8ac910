import { useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import { usePersistFn } from '@/platform/use-persist-fn';
import { adjustable } from '../adjustable';
import { watchScroller } from '../pager/browser-scroller';
import { useStyles } from '../theme/use-styles';
import type { ColumnProps } from './column';
import { ColumnRows } from './column-rows';
import { ROW, ROWS_AROUND, styleSheet } from './style';

/** Duration of the momentum after a mouse drag, in milliseconds. */
const MOMENTUM = 300;

export function Column({ labels, index, onTurn, ref }: ColumnProps) {
  const scroller = useRef<ScrollView>(null);
  const nearest = () => {
    const { scrollTop } = scroller.current as unknown as HTMLElement;
    return Math.max(0, Math.min(labels.length - 1, Math.round(scrollTop / ROW)));
  };
  useImperativeHandle(ref, () => ({ nearest }));

  const placed = useRef(false);
  const follow = usePersistFn((row: number) => {
    if (nearest() !== row) scroller.current?.scrollTo({ y: row * ROW, animated: placed.current });
    placed.current = true;
  });
  useLayoutEffect(() => follow(index), [index]);

  const turn = (row: number) => row !== index && labels[row] !== undefined && onTurn(row);
  const rest = usePersistFn(() => turn(nearest()));
  useEffect(() => {
    const node = scroller.current as unknown as HTMLElement;
    const stopWatching = watchScroller(node, { vertical: true, pageSize: ROW, onRest: rest });
    const removeMomentum = addMomentum(node);
    return () => {
      stopWatching();
      removeMomentum();
    };
  }, []);

  // The browser's focus ring would be below the fades.
  const [focused, setFocused] = useState(false);
  const look = useStyles(styleSheet);
  return (
    <View style={{ flex: 1 }}>
      <ScrollView
        ref={scroller}
        showsVerticalScrollIndicator={false}
        {...adjustable({ text: labels[index] ?? '', onStep: by => turn(index - by) })}
        onFocus={({ target }) => setFocused((target as unknown as HTMLElement).matches(':focus-visible'))}
        onBlur={() => setFocused(false)}
        style={styles.scroller}
        contentContainerStyle={{ paddingVertical: ROWS_AROUND * ROW }}
      >
        <ColumnRows labels={labels} start={index} onPress={turn} />
      </ScrollView>
      {focused ? <View style={look.focus} /> : null}
    </View>
  );
}

/** Adds momentum to mouse drags, as touch scrolling has it. */
function addMomentum(node: HTMLElement) {
  let pull: { at: number; y: number; speed: number } | undefined;
  const press = (event: MouseEvent) => {
    pull = { at: event.timeStamp, y: event.clientY, speed: 0 };
  };
  const move = ({ timeStamp, clientY }: MouseEvent) => {
    if (!pull || timeStamp === pull.at) return;
    pull = { at: timeStamp, y: clientY, speed: (pull.y - clientY) / (timeStamp - pull.at) };
  };
  const release = ({ timeStamp }: MouseEvent) => {
    const way = pull && timeStamp - pull.at < 50 ? pull.speed * MOMENTUM : 0;
    pull = undefined;
    if (Math.abs(way) < ROW) return;
    node.scroll({ top: Math.round((node.scrollTop + way) / ROW) * ROW, behavior: 'smooth' });
  };
  node.addEventListener('mousedown', press);
  window.addEventListener('mousemove', move);
  window.addEventListener('mouseup', release);
  return () => {
    node.removeEventListener('mousedown', press);
    window.removeEventListener('mousemove', move);
    window.removeEventListener('mouseup', release);
  };
}

const styles = StyleSheet.create({
  scroller: { scrollSnapType: 'y mandatory', outlineStyle: 'solid', outlineWidth: 0 } as ViewStyle,
});
