import type { GestureResponderEvent } from 'react-native';
import { NavigationService } from '@/platform/navigation';
import { isWeb } from './platform';

/** Maximum time between the taps of a double tap, in milliseconds. */
const DOUBLE_TAP = 350;
/** Maximum distance between them. */
const MAX_DISTANCE = 40;

let taps = 0;
/** Value of `taps` when the last dialog opened. */
let tapsAtDialog: number | undefined;
/** The screen in front at the last tap. */
let screen: string | undefined;
let last: GestureResponderEvent['nativeEvent'] | undefined;

export const getTapCount = () => taps;

/** Ignores the second tap of a double tap from now on, for example because the first one has opened a dialog. */
export const ignoreSecondTap = () => {
  tapsAtDialog = taps;
};

function isSecond({ timestamp, pageX, pageY }: GestureResponderEvent['nativeEvent']) {
  if (!last || !timestamp) return false;
  const distance = Math.hypot(pageX - last.pageX, pageY - last.pageY);
  return timestamp - last.timestamp < DOUBLE_TAP && distance < MAX_DISTANCE;
}

/**
 * Returns false for the second tap of a double tap if the first one brought up the pressed element, a dialog or another
 * screen. Otherwise the user would pay or agree without having read anything, leave two screens, or have to answer the same
 * question twice.
 *
 * @param tapsBefore result of `getTapCount` when the element was mounted
 */
export function isIntendedTap(event: Partial<GestureResponderEvent> | undefined, tapsBefore: number) {
  const native = event?.nativeEvent;
  // In browsers, `detail` is the number of consecutive clicks in one place.
  const isDouble = !!native && (isWeb ? (native as unknown as MouseEvent).detail > 1 : isSecond(native));
  last = native;
  const front = NavigationService.getCurrentNav()?.key;
  const hasMoved = front !== screen;
  screen = front;
  if (isDouble && (hasMoved || [tapsBefore, tapsAtDialog].includes(taps))) return false;
  taps += 1;
  return true;
}
