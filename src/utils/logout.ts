const forgetters = new Set<() => void>();
let logouts = 0;

/** Runs `forget` at each logout, until the function that it gives back was called. */
export function onLogout(forget: () => void) {
  forgetters.add(forget);
  return () => {
    forgetters.delete(forget);
  };
}

/**
 * Tells later whether nobody has logged out since. An answer for the last user must not be kept: `if (!isSameUser())
 * return`.
 */
export function createUserCheck() {
  const before = logouts;
  return () => logouts === before;
}

/** Has everything forget the user who leaves. */
export function announceLogout() {
  logouts++;
  for (const forget of forgetters) forget();
}
