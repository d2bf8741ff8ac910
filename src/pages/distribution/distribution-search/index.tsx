import { SearchProvider } from '@/components/search/search-context';
import { SearchLayout } from '@/components/search/search-layout';

export { searchParams as params } from '@/components/search/search-params';

/** Searches the items that a distributor can recommend. */
export default function DistributionSearch() {
  return (
    <SearchProvider>
      <SearchLayout />
    </SearchProvider>
  );
}
