import { NavigationService } from './navigation';

/**
 * "used": somebody has typed or pressed something on the screen, which must not vanish with it.
 * "asked": and since then nothing but the login was opened over it.
 */
type Mark = 'used' | 'asked';

/** By the key of the visit. */
const marks = new Map<string, Mark>();

/** Marks the screen in front. */
export function markScreen(mark: Mark) {
  const key = NavigationService.getCurrentNav()?.key;
  if (key) marks.set(key, mark);
}

/** The mark of the screen in front. One that has only just opened has none. */
export const markOfScreen = () => marks.get(NavigationService.getCurrentNav()?.key ?? '');
