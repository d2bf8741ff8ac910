import { useEffect, useState } from 'react';
import { Animated, Easing, type ViewProps } from 'react-native';

export interface ScrollingTextProps extends ViewProps {
  /** In points per second. 0 stops the text. */
  speed: number;
  /** 0 until it is measured, like `availableWidth`. */
  textWidth: number;
  availableWidth: number;
}

/** Scrolls its content to the left in a loop. */
export function ScrollingText({ speed, textWidth, availableWidth, ...props }: ScrollingTextProps) {
  const [offset] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!speed || !textWidth || !availableWidth) {
      offset.setValue(0);
      return;
    }
    const move = (toValue: number, distance: number) =>
      Animated.timing(offset, {
        toValue,
        duration: (distance / speed) * 1000,
        easing: Easing.linear,
        useNativeDriver: true,
      });
    const loop = Animated.loop(
      Animated.sequence([move(-textWidth, textWidth), move(availableWidth, 0), move(0, availableWidth)]),
    );
    loop.start();
    return () => loop.stop();
  }, [speed, textWidth, availableWidth, offset]);
  return <Animated.View {...props} style={{ transform: [{ translateX: offset }] }} />;
}
