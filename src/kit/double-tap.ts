import type { GestureResponderEvent } from 'react-native';
import { isWeb } from './platform';

/** Two taps within this time, in milliseconds, are one double tap. */
const DOUBLE_TAP = 350;
/** How far a finger strays between them. */
const STRAY = 40;

let taps = 0;
let last: GestureResponderEvent['nativeEvent'] | undefined;

export const countTaps = () => taps;

function isSecond({ timestamp, pageX, pageY }: GestureResponderEvent['nativeEvent']) {
  if (!last || !timestamp) return false;
  const strays = Math.hypot(pageX - last.pageX, pageY - last.pageY);
  return timestamp - last.timestamp < DOUBLE_TAP && strays < STRAY;
}

/**
 * Whether a tap is meant for what it has hit. The second of two quick ones isn't when the first has brought that up:
 * it would pay, or agree to, what nobody has read yet.
 *
 * @param tapsBefore what `countTaps` said when the thing came up
 */
export function isMeant(event: Partial<GestureResponderEvent> | undefined, tapsBefore: number) {
  const native = event?.nativeEvent;
  // Browsers count by themselves how many clicks followed each other on one spot.
  const isDouble = !!native && (isWeb ? (native as unknown as MouseEvent).detail > 1 : isSecond(native));
  last = native;
  if (isDouble && tapsBefore === taps) return false;
  taps += 1;
  return true;
}
