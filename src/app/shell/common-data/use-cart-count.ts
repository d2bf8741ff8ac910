import { useCommonData } from './common-data';
import { useRefreshOnFocus } from './use-refresh-on-focus';
import { useRefreshWhen } from './use-refresh-when';

/** Returns the number of items in the user's cart. Undefined after a failure. */
export function useCartCount() {
  const { user, cartCount } = useCommonData();
  useRefreshWhen(user?.id, 'cartCount');
  // The cart may have changed on another phone.
  useRefreshOnFocus(user?.id ? ['cartCount'] : []);
  return cartCount;
}
