import { useCommonData } from './common-data';
import { useRefreshWhen } from './use-refresh-when';

/** Returns the number of items in the user's cart. Undefined after a failure. */
export function useCartCount() {
  const { user, cartCount } = useCommonData();
  useRefreshWhen(user?.id, 'cartCount');
  return cartCount;
}
