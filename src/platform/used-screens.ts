import { NavigationService } from './navigation';

/**
 * "used": the user has typed or pressed something on the screen, so it must not be replaced.
 * "asked": the login has opened above it, and the user hasn't pressed anything since.
 */
type Mark = 'used' | 'asked';

/** By the key of the screen's visit. */
const marks = new Map<string, Mark>();

/** Marks the current screen. */
export function markScreen(mark: Mark) {
  const key = NavigationService.getCurrentNav()?.key;
  if (key) marks.set(key, mark);
}

/** Returns the mark of the current screen, or undefined if it has just opened. */
export const markOfScreen = () => marks.get(NavigationService.getCurrentNav()?.key ?? '');
