import { useFocus } from '@/platform/navigation';
import { useAppReturn, useScreenRefetch } from '@/utils/hooks/use-refetch';
import { useCommonData } from './common-data';
import type { Name } from './requests';

/** Refetches items of the common data whenever the user opens the screen, returns to the app, retries or pulls to refresh. */
export function useRefreshOnFocus(names: Name[]) {
  const { refresh } = useCommonData();
  const refetch = () => {
    refresh(names);
  };
  useFocus(refetch);
  useAppReturn(refetch);
  useScreenRefetch(refetch);
}
