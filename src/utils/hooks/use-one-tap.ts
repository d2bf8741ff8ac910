import { useRef } from 'react';
import { usePersistFn } from '@/platform/use-persist-fn';
import { ignoreRequestError } from '@/services/ignore-request-error';

/** A tap so soon after another one, or after the end of the action, isn't meant as a new one. */
const BURST = 300;

/**
 * One tap, one action: the first tap acts at once. Further ones are dropped while the action runs, for `pause`
 * milliseconds after the tap, and as long as people go on tapping. With a `pause` of 0 only the action counts.
 *
 *     const submit = useOneTap(async () => {
 *       await bookTicket(order);
 *       NavigationService.replace('ConfirmOrder');
 *     });
 *
 *     <Button onPress={submit}>确定</Button>
 */
export function useOneTap<Args extends unknown[]>(action: (...args: Args) => unknown, pause = 1000) {
  /** The action, the pause after the first tap and each tap of a burst. Taps are dropped until all have ended. */
  const obstacles = useRef(0);
  const burst = Math.min(BURST, pause);
  const closeFor = (milliseconds: number) => {
    obstacles.current++;
    setTimeout(() => obstacles.current--, milliseconds);
  };
  return usePersistFn(async (...args: Args) => {
    const isOpen = !obstacles.current;
    closeFor(burst);
    if (!isOpen) return;
    closeFor(pause);
    obstacles.current++;
    try {
      await action(...args);
    } catch (error) {
      ignoreRequestError(error);
    } finally {
      closeFor(burst);
      obstacles.current--;
    }
  });
}
