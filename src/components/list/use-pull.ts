import { useState } from 'react';

/**
 * For a `RefreshControl`: it turns while what somebody has pulled for is on its way. What is renewed behind goes unseen.
 *
 *     <RefreshControl {...usePull(order.refetching, order.refresh)} />
 */
export function usePull(isRunning: boolean, refresh: () => void) {
  const [isPulled, setIsPulled] = useState(false);
  if (isPulled && !isRunning) setIsPulled(false);
  return {
    refreshing: isPulled && isRunning,
    onRefresh() {
      setIsPulled(true);
      refresh();
    },
  };
}
