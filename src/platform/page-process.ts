import { useRef } from 'react';
import { whenInForeground } from './app-return';

/** A page whose process ends again within this time isn't restarted, in milliseconds. It would probably crash again. */
const SHORT_LIFE = 10_000;

/**
 * Returns a handler for the end of a web page's process. Android may end it to free memory, and pages can crash. `restart`
 * must create a new web view, because the old one can't load anything any more.
 */
export function useProcessEnd(restart: () => void, giveUp = () => {}) {
  const endedAt = useRef(Number.NEGATIVE_INFINITY);
  return () => {
    const isRepeated = Date.now() - endedAt.current < SHORT_LIFE;
    endedAt.current = Date.now();
    if (isRepeated) giveUp();
    else whenInForeground(restart);
  };
}
