import { useEffect } from 'react';
import { usePersistFn } from '@/platform/use-persist-fn';

/**
 * Calls back again and again, never while the delay (milliseconds) is null. What is left until some moment is
 * a matter for `useCountDown`.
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
