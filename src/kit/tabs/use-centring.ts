import { type RefObject, useEffect, useRef } from 'react';
import type { LayoutChangeEvent, LayoutRectangle, ScrollView } from 'react-native';
import { usePersistFn } from '@/platform/use-persist-fn';

interface Options {
  vertical: boolean;
  current: number;
  isCenter: boolean;
  /** Animates the scrolling. */
  hasAnimated: boolean;
}

/** Keeps the current tab centred in a scrolling bar. */
export function useCentring(
  scroller: RefObject<ScrollView | null>,
  { vertical, current, isCenter, hasAnimated }: Options,
) {
  const barLength = useRef(0);
  const frames = useRef<Record<number, LayoutRectangle>>({});

  const centre = (animated = false) => {
    const frame = frames.current[current];
    if (!isCenter || !frame) return;
    const middle = vertical ? frame.y + frame.height / 2 : frame.x + frame.width / 2;
    const offset = Math.max(0, middle - barLength.current / 2);
    scroller.current?.scrollTo({ [vertical ? 'y' : 'x']: offset, animated });
  };
  const centreTab = usePersistFn(() => centre(hasAnimated));
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new current tab moves the bar
  useEffect(() => centreTab(), [current]);

  return {
    centreTab,
    layOutBar({ nativeEvent: { layout } }: LayoutChangeEvent) {
      barLength.current = vertical ? layout.height : layout.width;
      centre();
    },
    layOutTab(index: number, { nativeEvent: { layout } }: LayoutChangeEvent) {
      frames.current[index] = layout;
      if (index === current) centre();
    },
  };
}
