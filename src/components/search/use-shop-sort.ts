import { useRouteParams } from '@/app/shell/route-params';
import { NavigationService } from '@/platform/navigation';
import type { SearchArgs } from './search-args';
import { searchParams } from './search-params';

/** Returns an `onSort` that shows the results in the item list of the shop's page. */
export function useShopSort() {
  const { optionalParams } = useRouteParams(searchParams);
  return ({ shopId = '', ...args }: SearchArgs) =>
    NavigationService.replace('ShopHome', { ...args, shopId, selectKey: 'item', optionalParams });
}
