import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import { wantsLessMotion } from '../less-motion';
import type { AnimatedBoxProps } from './animated-box';
import { wayIn } from './entrance';

const EASING = 'cubic-bezier(0.17, 0.84, 0.44, 1)';

/** Moved by the browser itself, also while the page is busy: React would have to draw each frame. */
export function AnimatedBox({ entrance, duration, leaving, boxRef, ...props }: AnimatedBoxProps) {
  const ownRef = useRef<View>(null);
  const ref = boxRef ?? ownRef;
  const outside = useRef<Keyframe>({});

  // The box moves before the first frame is drawn, so that it never flashes at its final place.
  useLayoutEffect(() => {
    if (!entrance) return;
    const { x, y } = wayIn(entrance, ref.current);
    const fades = entrance === 'fadeIn' || wantsLessMotion();
    outside.current = fades ? { opacity: 0 } : { transform: `translate(${x}px, ${y}px)` };
  }, [entrance, ref]);

  useLayoutEffect(() => {
    if (!entrance) return;
    const box = ref.current as unknown as HTMLElement;
    // An empty frame is where the box stands, or where it is on its way in.
    box.animate(leaving ? [{}, outside.current] : [outside.current, {}], {
      duration: leaving ? duration / 2 : duration,
      easing: EASING,
      fill: 'both',
    });
  }, [ref, entrance, duration, leaving]);

  return <View {...props} ref={ref} />;
}
