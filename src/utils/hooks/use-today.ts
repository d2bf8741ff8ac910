import { useSyncExternalStore } from 'react';
import { onAppReturn } from '@/platform/app-return';
import { chinaDay } from '@/platform/china-time';
import { SECOND } from '../constants/durations';

/** Checks every second, and when the app returns to the foreground, because timers stop in the background. */
function onNewDay(callback: () => void) {
  const stop = onAppReturn(callback);
  const timer = setInterval(callback, SECOND);
  return () => {
    stop();
    clearInterval(timer);
  };
}

/** Today's date in China. Updates at midnight. */
export const useToday = () => useSyncExternalStore(onNewDay, () => chinaDay());
