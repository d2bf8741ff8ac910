/*
 * Moves a bar up and down without end while it is mounted. One animated value runs from 0 to 1 and
 * back, and the bar's offset is derived from it.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { createKitStyle } from '@/kit/theme/create-kit-style';
import { useStyles } from '@/kit/theme/use-styles';
import type { MaskSettings } from './scanner-mask';

/** Animated line that moves up and down within the mask. */
export function ScanLine({ settings }: { settings: MaskSettings }) {
  const { height, lineWidth, sweepTime } = settings;
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const sweep = (toValue: number) =>
      Animated.timing(progress, { toValue, duration: sweepTime, useNativeDriver: true });
    const sweeping = Animated.loop(Animated.sequence([sweep(1), sweep(0)]));
    sweeping.start();
    // A new `sweepTime` runs the effect again, so the old loop has to stop before the next one
    // drives the same value.
    return () => sweeping.stop();
  }, [progress, sweepTime]);

  // Ends one line thickness early to keep the bar inside the window: a height of 250 and a
  // thickness of 3 give offsets from 0 to 247.
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [0, height - lineWidth] });
  return (
    <Animated.View style={[useStyles(styleSheet).line, { height: lineWidth, transform: [{ translateY }] }]} />
  );
}

const styleSheet = createKitStyle({ line: { backgroundColor: '$color_primary' } });
