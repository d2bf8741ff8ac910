import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import { prefersReducedMotion } from '../reduced-motion';
import type { AnimatedBoxProps } from './animated-box';
import { getEntranceOffset } from './entrance';

const EASING = 'cubic-bezier(0.17, 0.84, 0.44, 1)';

/** Animated by the browser, so it also runs while JavaScript is busy. */
export function AnimatedBox({ entrance, duration, leaving, boxRef, ...props }: AnimatedBoxProps) {
  const ownRef = useRef<View>(null);
  const ref = boxRef ?? ownRef;
  const outside = useRef<Keyframe>({});

  // Set before the first paint. Otherwise the box would flash at its final position.
  useLayoutEffect(() => {
    if (!entrance) return;
    const { x, y } = getEntranceOffset(entrance, ref.current);
    const fades = entrance === 'fadeIn' || prefersReducedMotion();
    outside.current = fades ? { opacity: 0 } : { transform: `translate(${x}px, ${y}px)` };
  }, [entrance, ref]);

  useLayoutEffect(() => {
    if (!entrance) return;
    const box = ref.current as unknown as HTMLElement;
    // An empty keyframe is the current position, also in the middle of an animation.
    box.animate(leaving ? [{}, outside.current] : [outside.current, {}], {
      duration: leaving ? duration / 2 : duration,
      easing: EASING,
      fill: 'both',
    });
  }, [ref, entrance, duration, leaving]);

  return <View {...props} ref={ref} />;
}
