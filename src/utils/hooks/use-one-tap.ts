import { useRef } from 'react';
import { usePersistFn } from '@/platform/use-persist-fn';
import { ignoreRequestError } from '@/services/ignore-request-error';

/** Who taps again so soon, after a tap or after the answer to it, still means the same. */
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
  /** How much speaks against another tap. */
  const reasons = useRef(0);
  const burst = Math.min(BURST, pause);
  const closeFor = (milliseconds: number) => {
    reasons.current++;
    setTimeout(() => reasons.current--, milliseconds);
  };
  return usePersistFn(async (...args: Args) => {
    const isOpen = !reasons.current;
    closeFor(burst);
    if (!isOpen) return;
    closeFor(pause);
    reasons.current++;
    try {
      await action(...args);
    } catch (error) {
      ignoreRequestError(error);
    } finally {
      closeFor(burst);
      reasons.current--;
    }
  });
}
