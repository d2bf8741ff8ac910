/*
 * Connects the shared search layout to its route: usePlace supplies the initial parameters, and a
 * shopId makes the sorting go through useShopSort.
 */
import { useRouteParams } from '@/app/shell/route-params';
import { SearchProvider } from '@/components/search/search-context';
import { SearchLayout } from '@/components/search/search-layout';
import { searchParams } from '@/components/search/search-params';
import { usePlace } from '@/components/search/use-place';
import { useShopSort } from '@/components/search/use-shop-sort';

export const params = searchParams;

/** Search results: items or shops, by words, category or campaign. */
export default function Search() {
  const { shopId } = useRouteParams(searchParams);
  // Called without a condition, as hooks must be, though the result is used only with a shopId.
  const sortInShop = useShopSort();
  return (
    <SearchProvider initParams={usePlace()} onSort={shopId ? sortInShop : undefined}>
      <SearchLayout />
    </SearchProvider>
  );
}
