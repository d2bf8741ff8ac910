import { useEffect } from 'react';
import { usePersistFn } from '@/platform/use-persist-fn';
import { useScreenRefetch } from '@/utils/hooks/use-refetch';
import { useCommonData } from './common-data';

/** Returns the number of items in the user's cart. Undefined after a failure. */
export function useCartCount() {
  const { user, cartCount, refresh } = useCommonData();
  const userId = user?.id;
  const load = usePersistFn(() => {
    if (userId) refresh(['cartCount']);
  });
  useEffect(() => {
    if (userId) load();
  }, [userId]);
  useScreenRefetch(load);
  return cartCount;
}
