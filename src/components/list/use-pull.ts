import { useState } from 'react';

/**
 * Props for a `RefreshControl` that only spins if the user has pulled, not during other refetches:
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
