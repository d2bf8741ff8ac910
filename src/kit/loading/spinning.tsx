import { useEffect } from 'react';
import { Animated, Easing, type ViewProps } from 'react-native';

const turn = new Animated.Value(0);
const loop = Animated.loop(
  Animated.timing(turn, { toValue: 1, duration: 1500, easing: Easing.linear, useNativeDriver: true }),
);
/** All spinners share one angle. */
const angle = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
let users = 0;

export function Spinning({ style, ...props }: ViewProps) {
  useEffect(() => {
    if (++users === 1) loop.start();
    return () => {
      if (--users === 0) loop.stop();
    };
  }, []);
  return <Animated.View {...props} style={[style, { transform: [{ rotate: angle }] }]} />;
}
