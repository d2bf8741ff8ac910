/*
 * Keeps recent search words in a store that outlives the page, fills it from the person's storage
 * on mount, writes changes back and empties the store on logout.
 */
import { useEffect } from 'react';
import { useStore } from 'zustand';
import { createStore } from 'zustand/vanilla';
import { onLogout } from '@/utils/logout';
import { personStorage } from '@/utils/person-storage';

const MOST = 5;

/** Shows at once when the page opens again. */
const store = createStore<{ words: string[] }>(() => ({ words: [] }));
onLogout(() => store.setState({ words: [] }));

/**
 * The store changes first, so a failed write doesn't keep the word from being shown.
 */
function keep(words: string[]) {
  store.setState({ words });
  personStorage()
    .set('primary_search_history', JSON.stringify(words))
    .catch(() => console.warn('The search could not be remembered'));
}

async function read() {
  const stored = await personStorage().getRecord<unknown[]>('primary_search_history');
  if (!Array.isArray(stored)) return;
  const words = stored.filter(word => typeof word === 'string');
  if (words.length) store.setState({ words });
}

/** The words that the person has searched for, the latest first. */
export function useRecentWords() {
  const { words } = useStore(store);
  useEffect(() => void read(), []);
  return {
    words,
    // Removing the word first moves a repeated one to the front: adding 伞 to 茶, 伞 gives 伞, 茶. The
    // cut at MOST drops the oldest.
    add: (word: string) => keep([word, ...words.filter(known => known !== word)].slice(0, MOST)),
    clear: () => keep([]),
  };
}
