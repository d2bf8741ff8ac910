import { useSyncExternalStore } from 'react';
import { onAppReturn } from '@/platform/app-return';
import { chinaDay } from '@/platform/china-time';

/** Today in China. Whoever returns to a screen that stayed open overnight sees the new day. */
export const useToday = () => useSyncExternalStore(onAppReturn, () => chinaDay());
