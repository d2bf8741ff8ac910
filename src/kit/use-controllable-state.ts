import { useState } from 'react';

interface Own<State> {
  state: State;
  given: State | undefined;
  /** The component's props when it set its own state. */
  setWith?: object;
}

/**
 * State that the component sets itself and its parent can override: each new `given` value replaces it, except
 * `undefined`.
 *
 * Pass the component's `props` if the parent has the last word. Then each render of the parent resets the state to
 * `given`.
 */
export function useControllableState<State>(given: State | undefined, initial: State, props?: object) {
  const [own, setOwn] = useState<Own<State>>({ state: initial, given });
  const hasRerendered = own.setWith !== undefined && own.setWith !== props;
  if (hasRerendered || !Object.is(given, own.given))
    setOwn({ state: given === undefined ? own.state : given, given });
  const setState = (state: State) => setOwn(old => ({ ...old, state, setWith: props }));
  return [own.state, setState] as const;
}
