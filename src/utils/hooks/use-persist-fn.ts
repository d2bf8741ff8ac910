import { useCallback, useLayoutEffect, useRef } from 'react';

/**
 * One function for the life of the component, which always does what the latest one given does. For whoever
 * keeps it longer than until the next drawing: timers, listeners, other screens. Shared hooks take it in place of
 * `useEffectEvent`, which in a `memo` component goes on doing what the first one did.
 *
 *     const save = usePersistFn(() => saveDraft(draft));
 */
export function usePersistFn<Args extends unknown[], Result>(fn: (...args: Args) => Result) {
  const latest = useRef(fn);
  useLayoutEffect(() => {
    latest.current = fn;
  });
  return useCallback((...args: Args) => latest.current(...args), []);
}
