import { useLayoutEffect, useRef, useState } from 'react';
import { Animated, Easing, type LayoutChangeEvent, PanResponder, type ViewStyle } from 'react-native';
import { usePersistFn } from '@/platform/use-persist-fn';
import { dragWithin, moveItem, shiftedIndex } from './drag-order';

/** Shorter movements count as a press. */
const MIN_DRAG = 3;
const NO_OFFSET = { x: 0, y: 0 };

interface DragOrderProps<Item> {
  items: Item[];
  keyOf: (item: Item) => string;
  /** Number of cells per row. All cells must have the same size. */
  columns: number;
  disabled: boolean;
  onChange: (items: Item[]) => void;
}

/** Lets the user reorder the cells of a grid by dragging. */
export function useDragOrder<Item>({ items, keyOf, columns, disabled, onChange }: DragOrderProps<Item>) {
  const [offsets] = useState<Animated.ValueXY[]>(() => []);
  const [responders] = useState<ReturnType<typeof PanResponder.create>[]>(() => []);
  const [scale] = useState(() => new Animated.Value(1));
  const [lifted, setLifted] = useState<number>();
  const drag = useRef({ to: 0, wasMoved: false });
  const size = useRef({ width: 0, height: 0 });

  const order = items.map(keyOf).join();
  // A layout effect, so that the cells don't flicker when they render in their new order.
  useLayoutEffect(() => {
    for (const offset of order ? offsets : []) {
      offset.stopAnimation();
      offset.setValue(NO_OFFSET);
    }
    setLifted(undefined);
  }, [order, offsets]);

  function offsetOf(index: number) {
    offsets[index] ??= new Animated.ValueXY();
    return offsets[index];
  }
  const slide = (from: number, to: number, duration: number) =>
    Animated.timing(offsetOf(from), {
      toValue: {
        x: ((to % columns) - (from % columns)) * size.current.width,
        y: (Math.floor(to / columns) - Math.floor(from / columns)) * size.current.height,
      },
      duration,
      easing: Easing.out(Easing.quad),
      useNativeDriver: false,
    });
  const grow = (toValue: number) =>
    Animated.timing(scale, { toValue, duration: 100, useNativeDriver: false }).start();

  const lift = usePersistFn((index: number) => {
    drag.current = { to: index, wasMoved: true };
    setLifted(index);
    grow(1.1);
  });
  const move = usePersistFn((from: number, distance: { dx: number; dy: number }) => {
    const { x, y, to } = dragWithin({ from, count: items.length, columns, ...size.current, ...distance });
    offsetOf(from).setValue({ x, y });
    if (to === drag.current.to) return;
    drag.current.to = to;
    for (const index of items.keys()) {
      if (index !== from) slide(index, shiftedIndex(index, from, to), 300).start();
    }
  });
  const drop = usePersistFn((from: number) => {
    const { to } = drag.current;
    grow(1);
    slide(from, to, 100).start(({ finished }) => {
      drag.current.wasMoved = false;
      if (!finished) return;
      if (from === to) setLifted(undefined);
      else onChange(moveItem(items, from, to));
    });
  });

  /** Cached per index, because a new responder would lose the start position of the drag. */
  function responderOf(index: number) {
    responders[index] ??= PanResponder.create({
      onStartShouldSetPanResponderCapture() {
        drag.current.wasMoved = false;
        return false;
      },
      onStartShouldSetPanResponder: () => true,
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) => Math.hypot(dx, dy) >= MIN_DRAG,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => lift(index),
      onPanResponderMove: (_, gesture) => move(index, gesture),
      onPanResponderRelease: () => drop(index),
      onPanResponderTerminate: () => drop(index),
    });
    return responders[index];
  }

  return {
    /** Props for the `Animated.View` around a cell. */
    cellProps(index: number) {
      if (disabled) return { style: undefined };
      const isLifted = index === lifted;
      return {
        ...responderOf(index).panHandlers,
        onLayout({ nativeEvent }: LayoutChangeEvent) {
          size.current = nativeEvent.layout;
        },
        style: {
          transform: [...offsetOf(index).getTranslateTransform(), { scale: isLifted ? scale : 1 }],
          zIndex: isLifted ? 1 : 0,
          opacity: isLifted ? 0.8 : 1,
          // Prevents browsers from scrolling or selecting text during a drag.
          ...({ touchAction: 'none', userSelect: 'none' } as ViewStyle),
        },
      };
    },
    /** Whether to ignore a press: browsers trigger a click at the end of a drag. */
    wasDragged: () => drag.current.wasMoved,
  };
}
