import { useState } from 'react';
import { now } from '@/platform/china-time';
import { useCountDown } from '@/utils/hooks/use-count-down';

/** Returns the deadline, unless it was over when the component mounted. */
function useDeadline(until?: number) {
  const [shownAt] = useState(now);
  return until && until > shownAt ? { until } : undefined;
}

/** Counts down the time left to pay an order. Doesn't call `onEnd` if the time was over from the start. */
export const useTimeToPay = (until?: number, onEnd?: () => void) =>
  useCountDown(useDeadline(until), { onEnd });

/** Returns whether the time to pay has run out since the component mounted. Renders only then, not every second. */
export function useIsTimeOver(until?: number, onEnd?: () => void) {
  const deadline = useDeadline(until);
  const { leftTime } = useCountDown(deadline, { onEnd, onlyEnd: true });
  return !!deadline && !leftTime;
}
