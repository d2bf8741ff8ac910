import { useEffect } from 'react';
import { useIsInFront } from './navigation';
import { usePersistFn } from './use-persist-fn';

/** Pauses the videos of the web page that runs it. */
export const PAUSE_VIDEOS = "for (const media of document.querySelectorAll('video, audio')) media.pause();";

/** Calls `pause` when another screen opens. Otherwise the sound of a web page's videos would go on. */
export function useVideoPause(pause: () => void) {
  const isInFront = useIsInFront();
  const latest = usePersistFn(pause);
  useEffect(() => {
    if (!isInFront) latest();
  }, [isInFront]);
}
