import { useLayoutEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';

/** Animated by the browser, so it also runs while JavaScript is busy. */
export function Spinning(props: ViewProps) {
  const ref = useRef<View>(null);
  useLayoutEffect(() => {
    const glyph = ref.current as unknown as HTMLElement;
    const turn = { transform: ['rotate(0deg)', 'rotate(360deg)'] };
    const turning = glyph.animate(turn, { duration: 1500, iterations: Number.POSITIVE_INFINITY });
    // All spinners rotate in sync.
    turning.startTime = 0;
    return () => turning.cancel();
  }, []);
  return <View {...props} ref={ref} />;
}
