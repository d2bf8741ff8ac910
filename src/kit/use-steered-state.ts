import { useState } from 'react';

interface Own<State> {
  state: State;
  given: State | undefined;
  /** The owner's drawing under which the component itself set the state. */
  under?: object;
}

/**
 * A component's own state that its owner can steer: every change of `given` sets it, except a change to
 * nothing. Between such changes it is the component's. An owner that keeps the value has the last word: with
 * `drawing`, the component's properties, what the owner refused goes when it draws again.
 */
export function useSteeredState<State>(given: State | undefined, initial: State, drawing?: object) {
  const [own, setOwn] = useState<Own<State>>({ state: initial, given });
  const drawnAgain = own.under !== undefined && own.under !== drawing;
  if (drawnAgain || !Object.is(given, own.given))
    setOwn({ state: given === undefined ? own.state : given, given });
  const setState = (state: State) => setOwn(old => ({ ...old, state, under: drawing }));
  return [own.state, setState] as const;
}
