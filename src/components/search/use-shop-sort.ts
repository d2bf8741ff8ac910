import { useRouteParams } from '@/app/shell/route-params';
import { NavigationService } from '@/platform/navigation';
import type { SearchArgs } from './search-args';
import { searchParams } from './search-params';

/** Another order shows what was found among the shop's items. */
export function useShopSort() {
  const { optionalParams } = useRouteParams(searchParams);
  return ({ shopId = '', ...args }: SearchArgs) =>
    NavigationService.replace('ShopHome', { ...args, shopId, selectKey: 'item', optionalParams });
}
