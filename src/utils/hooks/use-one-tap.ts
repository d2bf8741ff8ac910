import { useRef } from 'react';
import { usePersistFn } from '@/platform/use-persist-fn';
import { ignoreRequestError } from '@/services/ignore-request-error';

/**
 * One tap, one action: the first tap acts at once, further ones are dropped while the action runs and for
 * `pause` milliseconds after the tap.
 *
 *     const submit = useOneTap(async () => {
 *       await bookTicket(order);
 *       NavigationService.replace('ConfirmOrder');
 *     });
 *
 *     <Button onPress={submit}>确定</Button>
 */
export function useOneTap<Args extends unknown[]>(action: (...args: Args) => unknown, pause = 1000) {
  const acting = useRef(false);
  return usePersistFn(async (...args: Args) => {
    if (acting.current) return;
    acting.current = true;
    const paused = new Promise(resolve => setTimeout(resolve, pause));
    try {
      await action(...args);
    } catch (error) {
      ignoreRequestError(error);
    } finally {
      await paused;
      acting.current = false;
    }
  });
}
