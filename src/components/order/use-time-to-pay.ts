import { useState } from 'react';
import { now } from '@/platform/china-time';
import { useCountDown } from '@/utils/hooks/use-count-down';

/** Counts down the time left to pay an order. Doesn't call `onEnd` if the time was over from the start. */
export function useTimeToPay(until?: number, onEnd?: () => void) {
  const [shownAt] = useState(now);
  const isRunning = !!until && until > shownAt;
  const time = useCountDown(isRunning ? { until } : undefined, { onEnd });
  return { ...time, isOver: isRunning && !time.leftTime };
}
