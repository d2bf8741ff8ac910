import { useState } from 'react';
import { now } from '@/platform/china-time';
import { useCountDown } from '@/utils/hooks/use-count-down';

/** The time that is left to pay an order. One that ran out before it showed has no end to wait for. */
export function useTimeToPay(until?: number, onEnd?: () => void) {
  const [shownAt] = useState(now);
  const isRunning = !!until && until > shownAt;
  const time = useCountDown(isRunning ? { until } : undefined, { onEnd });
  return { ...time, isOver: isRunning && !time.leftTime };
}
