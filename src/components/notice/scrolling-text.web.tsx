import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { ScrollingTextProps } from './scrolling-text';

/** Uses an animation of the browser, because `Animated` would run JavaScript for each frame. */
export function ScrollingText({ speed, textWidth, availableWidth, ...props }: ScrollingTextProps) {
  const ref = useRef<View>(null);
  useEffect(() => {
    if (!speed || !textWidth || !availableWidth) return;
    const text = ref.current as unknown as HTMLElement;
    const distance = textWidth + availableWidth;
    const at = (left: number, offset: number) => ({ transform: `translateX(${left}px)`, offset });
    const running = text.animate(
      [at(0, 0), at(-textWidth, textWidth / distance), at(availableWidth, textWidth / distance), at(0, 1)],
      { duration: (distance / speed) * 1000, iterations: Number.POSITIVE_INFINITY },
    );
    return () => running.cancel();
  }, [speed, textWidth, availableWidth]);
  return <View {...props} ref={ref} />;
}
