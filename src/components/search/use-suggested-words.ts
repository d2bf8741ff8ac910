import { useEffect } from 'react';
import { useCommonData } from '@/app/shell/common-data/common-data';

/** Returns the mall's suggested search words. */
export function useSuggestedWords() {
  const { searchCommonWords: words, refresh } = useCommonData();
  const isMissing = !words?.defaultWord;
  useEffect(() => {
    if (isMissing) refresh(['searchCommonWords']);
  }, [isMissing, refresh]);
  return { defaultWord: '', hotWords: [], ...words };
}
