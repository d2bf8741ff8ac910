import { Animated } from 'react-native';
import { createStyle } from '@/utils/theme';

const COLOURS = ['#FFC94D', '#EC008C', '#4DD6C1', '#FFFFFF', '#A996FF', '#FF8FCB'];

/** Duration of the animation, in milliseconds. */
export const CONFETTI_TIME = 3600;

/** Air resistance, and the final falling speed in points per second. */
const [DRAG, SINKING] = [2.6, 190];

/** Keyframes from 0 to 1, denser at the start where the pieces are fast. */
const TIMES = Array.from({ length: 25 }, (_, index) => (index / 24) ** 1.6);
const SECONDS = TIMES.map(time => (time * CONFETTI_TIME) / 1000);
/** Distance at each keyframe for an initial speed of 1. */
const REACH = SECONDS.map(time => (1 - Math.exp(-DRAG * time)) / DRAG);

/** Pseudo-random pieces, the same each time. */
const PIECES = Array.from({ length: 40 }, (_, index) => {
  const angle = ((((index * 137.5) % 130) - 65) * Math.PI) / 180;
  const speed = 560 + ((index * 173) % 620);
  const [across, up] = [Math.sin(angle) * speed * 0.8, Math.cos(angle) * speed];
  const width = 6 + (index % 4) * 2;
  return {
    look: {
      width,
      height: index % 5 ? width * 1.6 : width,
      borderRadius: index % 5 ? 2 : width,
      backgroundColor: COLOURS[index % COLOURS.length],
    },
    x: REACH.map(reach => across * reach),
    y: REACH.map((reach, step) => SINKING * ((SECONDS[step] ?? 0) - reach) - up * reach),
    turn: `${(index % 2 ? 1 : -1) * (200 + ((index * 97) % 400))}deg`,
    flips: `${720 + ((index * 211) % 1080)}deg`,
  };
});

/** Confetti animation, driven by `burst` from 0 to 1. */
export const Confetti = ({ burst }: { burst: Animated.Value }) =>
  PIECES.map(({ look, x, y, turn, flips }, index) => (
    <Animated.View
      key={index}
      style={[
        styles.piece,
        look,
        {
          opacity: burst.interpolate({ inputRange: [0, 0.01, 0.75, 1], outputRange: [0, 1, 1, 0] }),
          transform: [
            { translateX: burst.interpolate({ inputRange: TIMES, outputRange: x }) },
            { translateY: burst.interpolate({ inputRange: TIMES, outputRange: y }) },
            { rotate: burst.interpolate({ inputRange: [0, 1], outputRange: ['0deg', turn] }) },
            { rotateX: burst.interpolate({ inputRange: [0, 1], outputRange: ['0deg', flips] }) },
          ],
        },
      ]}
    />
  ));

const styles = createStyle({ piece: { position: 'absolute' } });
