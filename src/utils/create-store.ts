import { create } from 'zustand';

type Setters<Fields> = {
  [Name in keyof Fields & string as `set${Capitalize<Name>}`]: (value: Fields[Name]) => void;
};

/**
 * A small record that several screens share until the app ends. Each field has a setter, and `init` puts the
 * first values back:
 *
 *     export const useCardStore = createStore({ rightsGroup: [] as RightItem[] });
 *
 *     const rightsGroup = useCardStore(store => store.rightsGroup);
 *     const setRightsGroup = useCardStore(store => store.setRightsGroup);
 */
export function createStore<Fields extends object>(first: Fields) {
  type Store = Fields & Setters<Fields> & { init(): void };
  return create<Store>()(set => {
    const replace = (fields: object) => set(fields as Partial<Store>);
    const setters = Object.keys(first).map(name => [
      `set${name.charAt(0).toUpperCase()}${name.slice(1)}`,
      (value: unknown) => replace({ [name]: value }),
    ]);
    return { ...first, ...Object.fromEntries(setters), init: () => replace(first) };
  });
}
