import { useEffect } from 'react';
import { usePersistFn } from '@/platform/use-persist-fn';
import { useScreenRefetch } from '@/utils/hooks/use-refetch';
import { useCommonData } from './common-data';
import type { Name } from './requests';

/** Refetches an item of the common data when `condition` changes, and when the user retries. Not while it is falsy. */
export function useRefreshWhen(condition: unknown, name: Name) {
  const { refresh } = useCommonData();
  const refetch = usePersistFn(() => {
    if (condition) refresh([name]);
  });
  useEffect(() => {
    if (condition) refetch();
  }, [condition]);
  useScreenRefetch(refetch);
}
