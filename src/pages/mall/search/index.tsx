import { useRouteParams } from '@/app/shell/route-params';
import { SearchProvider } from '@/components/search/search-context';
import { SearchLayout } from '@/components/search/search-layout';
import { searchParams } from '@/components/search/search-params';
import { usePlace } from '@/components/search/use-place';
import { useShopSort } from '@/components/search/use-shop-sort';
import { DeliveryPlace } from './delivery-place';

export const params = searchParams;

/** Items of the mall, or its shops, by words, category or campaign. */
export default function Search() {
  const { sortType, shopId } = useRouteParams(searchParams);
  const sortInShop = useShopSort();
  return (
    <SearchProvider initParams={usePlace()} onSort={shopId ? sortInShop : undefined}>
      <SearchLayout banner={sortType === 'shop' ? <DeliveryPlace /> : undefined} />
    </SearchProvider>
  );
}
