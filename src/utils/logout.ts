const forgetters = new Set<() => void>();
let logouts = 0;

/** Runs `forget` at each logout. Returns a function that unsubscribes. */
export function onLogout(forget: () => void) {
  forgetters.add(forget);
  return () => {
    forgetters.delete(forget);
  };
}

/**
 * Returns a function that tells whether the same user is still logged in. Check it before you store a response: `if
 * (!isSameUser()) return`.
 */
export function createUserCheck() {
  const before = logouts;
  return () => logouts === before;
}

/** Clears the data of the user who logs out. */
export function announceLogout() {
  logouts++;
  for (const forget of forgetters) forget();
}
