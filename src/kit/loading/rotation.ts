import { Animated, Easing } from 'react-native';
import { isNative } from '../platform';

const turn = new Animated.Value(0);
const loop = Animated.loop(
  Animated.timing(turn, { toValue: 1, duration: 1500, easing: Easing.linear, useNativeDriver: isNative }),
);
let users = 0;

/** The one angle that all loading glyphs stand at. */
export const angle = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });

/** Keeps the angle turning until the function that it gives back is called. */
export function keepTurning() {
  if (++users === 1) loop.start();
  return () => {
    if (--users === 0) loop.stop();
  };
}
