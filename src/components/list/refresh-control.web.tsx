import { useEffect, useRef, useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import { usePersistFn } from '@/platform/use-persist-fn';
import { createStyle } from '@/utils/theme';
import { Spinner } from '../spinner/spinner';
import type { RefreshControlProps } from './refresh-control';

/** Height of the spinner above the page, and the minimum pull to refresh. */
const SPINNER_HEIGHT = 56;

/** Pull-to-refresh for browsers, by touch or mouse. React Native has none there. */
export function RefreshControl({ refreshing, onRefresh, children }: RefreshControlProps) {
  const box = useRef<View>(null);
  const [pulled, setPulled] = useState<number>();
  const release = usePersistFn(() => {
    if (pulled && pulled >= SPINNER_HEIGHT) onRefresh();
    setPulled(undefined);
  });

  useEffect(() => {
    const node = box.current as unknown as HTMLElement;
    const scroller = node.lastElementChild?.firstElementChild;
    let start: number | undefined;
    let moved = false;

    const begin = (y: number) => {
      moved = false;
      start = scroller?.scrollTop ? undefined : y;
    };
    const move = (y: number, event: Event) => {
      if (start === undefined) return;
      const distance = y - start;
      if (!moved && distance < 0) start = undefined;
      if (!moved && distance < 8) return;
      moved = true;
      if (event.cancelable) event.preventDefault();
      setPulled(Math.max(0, Math.min(distance / 2, SPINNER_HEIGHT * 1.5)));
    };
    const end = () => {
      if (moved) release();
      start = undefined;
    };
    const listeners = {
      touchstart: (event: TouchEvent) => begin(event.touches[0]?.clientY ?? 0),
      touchmove: (event: TouchEvent) => move(event.touches[0]?.clientY ?? 0, event),
      touchend: end,
      touchcancel: end,
      mousedown: (event: MouseEvent) => begin(event.clientY),
      mousemove: (event: MouseEvent) => event.buttons && move(event.clientY, event),
      mouseup: end,
      selectstart: (event: Event) => start !== undefined && event.preventDefault(),
      // Ignores events of the rows, which also leave the mouse while the page moves.
      mouseleave: (event: MouseEvent) => event.target === node && end(),
      // The end of a pull isn't a press.
      click(event: MouseEvent) {
        if (moved) event.stopPropagation();
        moved = false;
      },
    };
    const entries = Object.entries(listeners) as [string, EventListener][];
    const options = { capture: true, passive: false };
    for (const [name, listener] of entries) node.addEventListener(name, listener, options);
    return () => {
      for (const [name, listener] of entries) node.removeEventListener(name, listener, options);
    };
  }, []);

  const offset = pulled ?? (refreshing ? SPINNER_HEIGHT : 0);
  const moves = {
    transform: [{ translateY: offset }],
    transitionProperty: 'transform',
    transitionDuration: pulled === undefined ? '200ms' : '0s',
  } as ViewStyle;
  return (
    <View ref={box} style={styles.box}>
      {offset ? (
        <View style={styles.glyph}>
          <Spinner size={24} />
        </View>
      ) : null}
      <View style={[styles.page, moves]}>{children}</View>
    </View>
  );
}

const styles = createStyle({
  box: { flex: 1, minHeight: 0, overflow: 'hidden' },
  glyph: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: SPINNER_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
  },
  page: { flex: 1, minHeight: 0 },
});
