import { SearchProvider } from '@/components/search/search-context';
import { SearchLayout } from '@/components/search/search-layout';
import { usePlace } from '@/components/search/use-place';

export { searchParams as params } from '@/components/search/search-params';

/** Items of the mall, or its shops, by words, category or campaign. */
export default function Search() {
  return (
    <SearchProvider initParams={usePlace()}>
      <SearchLayout />
    </SearchProvider>
  );
}
