import { create } from 'zustand';

type Setters<Fields> = {
  [Name in keyof Fields & string as `set${Capitalize<Name>}`]: (value: Fields[Name]) => void;
};

const forgetters = new Set<() => void>();

/** Runs `forget` at each logout, until the function that it gives back was called. */
export function onLogout(forget: () => void) {
  forgetters.add(forget);
  return () => {
    forgetters.delete(forget);
  };
}

let logouts = 0;

/** Tells later whether the user is still the one of now. What was asked for another must not be kept. */
export function untilLogout() {
  const before = logouts;
  return () => logouts === before;
}

/** Puts the first values back into every store: they are of the user who leaves. */
export function resetStores() {
  logouts++;
  for (const forget of forgetters) forget();
}

/**
 * A small record that several screens share until the user logs out or the app ends. Each field has a setter, and `init` puts the
 * first values back:
 *
 *     export const useCardStore = createStore({ rightsGroup: [] as RightItem[] });
 *
 *     const rightsGroup = useCardStore(store => store.rightsGroup);
 *     const setRightsGroup = useCardStore(store => store.setRightsGroup);
 */
export function createStore<Fields extends object>(first: Fields) {
  type Store = Fields & Setters<Fields> & { init(): void };
  const store = create<Store>()(set => {
    const replace = (fields: object) => set(fields as Partial<Store>);
    const setters = Object.keys(first).map(name => [
      `set${name.charAt(0).toUpperCase()}${name.slice(1)}`,
      (value: unknown) => replace({ [name]: value }),
    ]);
    return { ...first, ...Object.fromEntries(setters), init: () => replace(first) };
  });
  onLogout(() => store.getState().init());
  return store;
}
