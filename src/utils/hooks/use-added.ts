import { useEffect, useEffectEvent, useRef } from 'react';
import { useReturn } from '@/platform/navigation';
import type { Id } from '@/services/types/query';

/** Calls with the record that people come back with after they have added it to a list on another screen. */
export function useAdded<Item extends { id?: Id }>(list: Item[] | undefined, take: (added: Item) => void) {
  const before = useRef<Item[]>(undefined);
  useReturn(() => {
    before.current = list ?? [];
  });
  const compare = useEffectEvent(() => {
    const known = before.current;
    const [added, ...others] = (known && list?.filter(({ id }) => !known.some(item => item.id === id))) ?? [];
    // Several new entries are a list that comes for the first time.
    if (!added || others.length) return;
    before.current = undefined;
    take(added);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever the list came anew
  useEffect(() => compare(), [list]);
}
