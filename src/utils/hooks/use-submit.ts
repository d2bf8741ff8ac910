import { useState } from 'react';
import { Keyboard } from 'react-native';
import { createScreenCheck } from '@/platform/navigation';
import { useOneTap } from './use-one-tap';
import { renewShown } from './use-renewal';

/** Long enough for a double tap, short enough for people who correct the form at once. */
const PAUSE = 500;

/**
 * What a button sends: one tap, one request, the keyboard out of the way, and a flag for the loading toast.
 * After a failure the screen asks how things stand; after a success the action refreshes what it has changed there.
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
    let isDone = false;
    try {
      await action(...args);
      isDone = true;
    } finally {
      setIsRunning(false);
      // People may have gone back before the answer. Then the screen in front shows what came of it.
      if (!isDone || !isHere()) renewShown();
    }
  }, PAUSE);
  return [submit, isRunning] as const;
}
