import { useSyncExternalStore } from 'react';
import { onAppReturn } from '@/platform/app-return';
import { chinaDay } from '@/platform/china-time';
import { SECOND } from '../constants/durations';

/** The day may change while people look on, or while they are away, when no timer runs. */
function onNewDay(callback: () => void) {
  const stop = onAppReturn(callback);
  const timer = setInterval(callback, SECOND);
  return () => {
    stop();
    clearInterval(timer);
  };
}

/** Today in China. A screen that stays open overnight sees the new day. */
export const useToday = () => useSyncExternalStore(onNewDay, () => chinaDay());
