import { useCallback, useInsertionEffect, useRef } from 'react';

/**
 * One function for the life of the component, which always does what the latest one given does: for effects,
 * timers, listeners and other screens. Like a state's setter it isn't named among dependencies. React's own
 * `useEffectEvent` is for effects alone, and goes on doing what the first one did in a `memo` component.
 *
 *     const save = usePersistFn(() => saveDraft(draft));
 */
export function usePersistFn<Args extends unknown[], Result>(fn: (...args: Args) => Result) {
  const latest = useRef(fn);
  // Before any layout effect, as that may call it.
  useInsertionEffect(() => {
    latest.current = fn;
  });
  return useCallback((...args: Args) => latest.current(...args), []);
}
