import { useLayoutEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';

/** Turned by the browser itself, also while the page is busy with what it waits for. */
export function Turning(props: ViewProps) {
  const ref = useRef<View>(null);
  useLayoutEffect(() => {
    const glyph = ref.current as unknown as HTMLElement;
    const turn = { transform: ['rotate(0deg)', 'rotate(360deg)'] };
    const turning = glyph.animate(turn, { duration: 1500, iterations: Number.POSITIVE_INFINITY });
    // All glyphs on a page turn in step.
    turning.startTime = 0;
    return () => turning.cancel();
  }, []);
  return <View {...props} ref={ref} />;
}
