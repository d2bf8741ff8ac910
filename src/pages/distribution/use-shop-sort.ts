/*
 * Returns the handler for a new order. It replaces the current page, so that going back doesn't
 * step through earlier orders, and carries over the route's optionalParams.
 */
import { useRouteParams } from '@/app/shell/route-params';
import type { SearchArgs } from '@/components/search/search-args';
import { searchParams } from '@/components/search/search-params';
import { NavigationService } from '@/platform/navigation';

/** Another order shows what was found among the shop's items. */
export function useShopSort() {
  const { optionalParams } = useRouteParams(searchParams);
  return ({ shopId = '', ...args }: SearchArgs) =>
    NavigationService.replace('ShopHome', { ...args, shopId, selectKey: 'item', optionalParams });
}
