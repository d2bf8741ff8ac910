import { useEffect } from 'react';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { usePersistFn } from '@/platform/use-persist-fn';
import { useScreenRefetch } from '@/utils/hooks/use-refetch';

/** Returns the mall's suggested search words. */
export function useSuggestedWords() {
  const { searchCommonWords: words, refresh } = useCommonData();
  const isMissing = !words?.defaultWord;
  const load = usePersistFn(() => {
    if (isMissing) refresh(['searchCommonWords']);
  });
  useEffect(() => {
    if (isMissing) load();
  }, [isMissing]);
  useScreenRefetch(load);
  return { defaultWord: '', hotWords: [], ...words };
}
