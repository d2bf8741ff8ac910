import { useCommonData } from '@/app/shell/common-data/common-data';
import { useRefreshWhen } from '@/app/shell/common-data/use-refresh-when';

/** Returns the mall's suggested search words. */
export function useSuggestedWords() {
  const { searchCommonWords: words } = useCommonData();
  useRefreshWhen(!words?.defaultWord, 'searchCommonWords');
  return { defaultWord: '', hotWords: [], ...words };
}
