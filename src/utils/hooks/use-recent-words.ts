/*
 * Keeps the user's recent searches in one store shared by every component that uses the hook, with
 * a copy in `userStorage`. Mounting reads the stored list into memory; a change updates memory
 * first, so that it shows at once, and is then written as JSON. A logout empties the memory.
 */
import { useEffect } from 'react';
import { useStore } from 'zustand';
import { createStore } from 'zustand/vanilla';
import { usePersistFn } from '@/platform/use-persist-fn';
import { onLogout } from '../logout';
import { type UserStorageKey, userStorage } from '../user-storage';

const NONE: string[] = [];

/** In memory, so that a search page shows its history at once. */
const store = createStore<Partial<Record<UserStorageKey, string[]>>>(() => ({}));
// `true` replaces the state. Merging `{}` would leave every list in place.
onLogout(() => store.setState({}, true));

/** The user's recent searches, the latest first, limited to `most`. */
export function useRecentWords(key: UserStorageKey, most = Number.POSITIVE_INFINITY) {
  const words = useStore(store)[key] ?? NONE;
  const read = usePersistFn(async () => {
    const stored = await userStorage().getRecord<unknown[]>(key);
    if (!Array.isArray(stored)) return;
    const texts = stored.filter(word => typeof word === 'string');
    if (texts.length) store.setState({ [key]: texts });
  });
  useEffect(() => void read(), []);

  function keep(next: string[]) {
    store.setState({ [key]: next });
    userStorage()
      .set(key, JSON.stringify(next))
      .catch(() => console.warn('The search could not be remembered'));
  }
  return {
    words,
    // With `most` 3, adding `b` to `a, b, c` gives `b, a, c`, and then `d` gives `d, b, a`.
    add: (word: string) => keep([word, ...words.filter(other => other !== word)].slice(0, most)),
    clear: () => keep([]),
  };
}
