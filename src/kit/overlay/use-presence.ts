import { useEffect, useLayoutEffect, useState } from 'react';

/** Whether something is there. What leaves stays for the time of its exit, in milliseconds; 0 for one that has none. */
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
