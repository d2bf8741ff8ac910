import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useOneTap } from './use-one-tap';

/** Long enough for a double tap, short enough for who corrects the form at once. */
const PAUSE = 500;

/**
 * What a button sends: one tap, one request, the keyboard out of the way, and a flag for the loading toast.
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
    try {
      await action(...args);
    } finally {
      setIsRunning(false);
    }
  }, PAUSE);
  return [submit, isRunning] as const;
}
