import { useEffect } from 'react';
import { usePersistFn } from '@/platform/use-persist-fn';

/**
 * Calls the callback every `delay` milliseconds. `null` pauses it. For a remaining time use `useCountDown`.
 *
 *     useInterval(() => setLit(!lit), confirmed ? null : 400);
 */
export function useInterval(callback: () => void, delay: number | null) {
  const onTick = usePersistFn(callback);
  useEffect(() => {
    if (delay === null) return;
    const timer = setInterval(onTick, delay);
    return () => clearInterval(timer);
  }, [delay]);
}
