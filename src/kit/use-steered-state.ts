import { useState } from 'react';

/**
 * A component's own state that its owner can steer: every change of `given` sets it, except a change to
 * nothing. Between such changes it is the component's.
 */
export function useSteeredState<State>(given: State | undefined, initial: State) {
  const [state, setState] = useState(initial);
  const [last, setLast] = useState(given);
  if (!Object.is(given, last)) {
    setLast(given);
    if (given !== undefined) setState(given);
  }
  return [state, setState] as const;
}
