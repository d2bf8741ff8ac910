import { useLayoutEffect, useRef, useState } from 'react';
import { Animated, Easing, type LayoutChangeEvent, PanResponder, type ViewStyle } from 'react-native';
import { usePersistFn } from '@/platform/use-persist-fn';
import { dragWithin, moveItem, placeWhile } from './drag-order';

/** Less is a press. */
const SHORTEST_DRAG = 3;
const REST = { x: 0, y: 0 };

interface DragOrderProps<Item> {
  items: Item[];
  keyOf: (item: Item) => string;
  /** Cells in a row. All are equally large. */
  columns: number;
  disabled: boolean;
  onChange: (items: Item[]) => void;
}

/** Lets people drag the cells of a grid into another order, while the others make room. */
export function useDragOrder<Item>({ items, keyOf, columns, disabled, onChange }: DragOrderProps<Item>) {
  const [offsets] = useState<Animated.ValueXY[]>(() => []);
  const [responders] = useState<ReturnType<typeof PanResponder.create>[]>(() => []);
  const [scale] = useState(() => new Animated.Value(1));
  const [lifted, setLifted] = useState<number>();
  const drag = useRef({ to: 0, wasMoved: false });
  const size = useRef({ width: 0, height: 0 });

  const order = items.map(keyOf).join();
  // The cells stand in their new places before anybody sees them.
  useLayoutEffect(() => {
    for (const offset of order ? offsets : []) {
      offset.stopAnimation();
      offset.setValue(REST);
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
      if (index !== from) slide(index, placeWhile(index, from, to), 300).start();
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

  /** Stays the same for a place: a new one would forget where the finger began. */
  function responderOf(index: number) {
    responders[index] ??= PanResponder.create({
      onStartShouldSetPanResponderCapture() {
        drag.current.wasMoved = false;
        return false;
      },
      onStartShouldSetPanResponder: () => true,
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) => Math.hypot(dx, dy) >= SHORTEST_DRAG,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => lift(index),
      onPanResponderMove: (_, gesture) => move(index, gesture),
      onPanResponderRelease: () => drop(index),
      onPanResponderTerminate: () => drop(index),
    });
    return responders[index];
  }

  return {
    /** For the `Animated.View` around a cell. */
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
          // On a picture that can be dragged the browser neither scrolls nor selects.
          ...({ touchAction: 'none', userSelect: 'none' } as ViewStyle),
        },
      };
    },
    /** A browser takes the end of a drag for a click. */
    wasDragged: () => drag.current.wasMoved,
  };
}
