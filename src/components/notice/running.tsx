import { useEffect, useState } from 'react';
import { Animated, Easing, type ViewProps } from 'react-native';

export interface RunningProps extends ViewProps {
  /** In points per second. 0 stops the text. */
  speed: number;
  /** 0 until it is measured, like `room`. */
  textWidth: number;
  room: number;
}

/** Scrolls its content to the left in a loop. */
export function Running({ speed, textWidth, room, ...props }: RunningProps) {
  const [offset] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!speed || !textWidth || !room) {
      offset.setValue(0);
      return;
    }
    const move = (toValue: number, way: number) =>
      Animated.timing(offset, {
        toValue,
        duration: (way / speed) * 1000,
        easing: Easing.linear,
        useNativeDriver: true,
      });
    const loop = Animated.loop(
      Animated.sequence([move(-textWidth, textWidth), move(room, 0), move(0, room)]),
    );
    loop.start();
    return () => loop.stop();
  }, [speed, textWidth, room, offset]);
  return <Animated.View {...props} style={{ transform: [{ translateX: offset }] }} />;
}
