import { useCallback, useInsertionEffect, useRef } from 'react';

/**
 * Returns a stable function that always calls the latest `fn`: for effects, timers, listeners and other screens. Like a
 * state setter, it needn't be listed as a dependency. React's `useEffectEvent` only works in effects, and in a `memo`
 * component it keeps calling the first function.
 *
 *     const save = usePersistFn(() => saveDraft(draft));
 */
export function usePersistFn<Args extends unknown[], Result>(fn: (...args: Args) => Result) {
  const latest = useRef(fn);
  // An insertion effect, since layout effects may already call the function.
  useInsertionEffect(() => {
    latest.current = fn;
  });
  return useCallback((...args: Args) => latest.current(...args), []);
}
