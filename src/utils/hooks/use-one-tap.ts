import { useRef } from 'react';
import { usePersistFn } from '@/platform/use-persist-fn';
import { ignoreRequestError } from '@/services/ignore-request-error';

/** A tap within this time after another tap, or after the end of the action, is ignored. In milliseconds. */
const BURST = 300;

/**
 * Prevents double taps. The first tap runs the action; later ones are ignored while it runs, for `pause` milliseconds
 * after the first tap, and as long as the user keeps tapping. With a `pause` of 0, taps are only ignored while the
 * action runs.
 *
 *     const submit = useOneTap(async () => {
 *       await bookTicket(order);
 *       NavigationService.replace('ConfirmOrder');
 *     });
 *
 *     <Button onPress={submit}>确定</Button>
 */
export function useOneTap<Args extends unknown[]>(action: (...args: Args) => unknown, pause = 1000) {
  /** Number of active blocks: the running action, its pause and recent taps. Taps are ignored unless it is 0. */
  const blocks = useRef(0);
  const burst = Math.min(BURST, pause);
  const blockFor = (milliseconds: number) => {
    blocks.current++;
    setTimeout(() => blocks.current--, milliseconds);
  };
  return usePersistFn(async (...args: Args) => {
    const isOpen = !blocks.current;
    blockFor(burst);
    if (!isOpen) return;
    blockFor(pause);
    blocks.current++;
    try {
      await action(...args);
    } catch (error) {
      ignoreRequestError(error);
    } finally {
      blockFor(burst);
      blocks.current--;
    }
  });
}
