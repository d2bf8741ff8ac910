/*
 * Searches within one shop. The results appear in the shared search layout, but another order
 * leaves this page for the items tab of ShopHome.
 */
import { needed, text } from '@/app/shell/route-params';
import { SearchProvider } from '@/components/search/search-context';
import { SearchLayout } from '@/components/search/search-layout';
import { searchParams } from '@/components/search/search-params';
import { useShopSort } from '@/components/search/use-shop-sort';

export const params = { ...searchParams, shopId: needed(text) };

export default function ShopSearch() {
  return (
    <SearchProvider onSort={useShopSort()}>
      <SearchLayout />
    </SearchProvider>
  );
}
