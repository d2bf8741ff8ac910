import { useEffect, useLayoutEffect, useState } from 'react';

/** Keeps an element mounted during its exit, which takes `exit` milliseconds. */
export function usePresence(visible: boolean, exit: number) {
  const [state, setState] = useState<'hidden' | 'shown' | 'leaving'>(visible ? 'shown' : 'hidden');
  const leave = () => setState(old => (old === 'hidden' || !exit ? 'hidden' : 'leaving'));
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a change of `visible` overrules `leave()`
  useLayoutEffect(() => (visible ? setState('shown') : leave()), [visible]);
  useEffect(() => {
    if (state !== 'leaving') return;
    const timer = setTimeout(() => setState('hidden'), exit);
    return () => clearTimeout(timer);
  }, [state, exit]);
  return { state, leave };
}
