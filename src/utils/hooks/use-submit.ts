import { useState } from 'react';
import { Keyboard } from 'react-native';
import { createScreenCheck } from '@/platform/navigation';
import { refusalReason } from '@/services/request-error';
import { useOneTap } from './use-one-tap';
import { refetchScreen } from './use-refetch';

/** Covers a double tap, but lets the user correct the form and submit again. In milliseconds. */
const PAUSE = 500;

/**
 * Submits a form: prevents double taps, closes the keyboard and returns a flag for the loading toast. After a failure
 * the screen refetches outdated data. After a success the action itself updates the screen.
 *
 *     const [save, isSaving] = useSubmit(async () => {
 *       await postApiBasicAddressSave(address);
 *       leave();
 *     });
 *
 *     <Button onPress={save}>保存</Button>
 *     <Loading toast visible={isSaving} />
 */
export function useSubmit<Args extends unknown[]>(action: (...args: Args) => Promise<unknown>) {
  const [isRunning, setIsRunning] = useState(false);
  const submit = useOneTap(async (...args: Args) => {
    Keyboard.dismiss();
    setIsRunning(true);
    const isHere = createScreenCheck();
    let failure: Error | undefined;
    try {
      await action(...args);
    } catch (error) {
      failure = error as Error;
      throw error;
    } finally {
      setIsRunning(false);
      // If the user has left the screen, the one in front must show the result.
      if (failure || !isHere()) refetchScreen({ isRefused: !!refusalReason(failure) });
    }
  }, PAUSE);
  return [submit, isRunning] as const;
}
