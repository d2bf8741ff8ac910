import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { usePersistFn } from '@/platform/use-persist-fn';
import { prefersReducedMotion } from '../reduced-motion';

const DELAY = 500;

/** Shows the next slide every `interval` milliseconds while the screen is focused. */
export function useAutoplay(isOn: boolean, interval: number, turn: () => void) {
  const navigation = useContext(NavigationContext);
  const playOn = usePersistFn(() => {
    if (navigation?.isFocused() !== false) turn();
  });
  const playing = isOn && !prefersReducedMotion();
  useEffect(() => {
    if (!playing) return;
    let turns: ReturnType<typeof setInterval>;
    const start = setTimeout(() => {
      turns = setInterval(playOn, interval);
    }, DELAY);
    return () => {
      clearTimeout(start);
      clearInterval(turns);
    };
  }, [playing, interval]);
}
