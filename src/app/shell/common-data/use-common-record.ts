import { useEffect } from 'react';
import { usePersistFn } from '@/platform/use-persist-fn';
import { requestFailure } from '@/services/request-error';
import { useScreenRefetch } from '@/utils/hooks/use-refetch';
import { useCommonData } from './common-data';
import type { Name } from './requests';

const LOAD_ERROR = requestFailure('');

/**
 * Returns an item of the common data as a record for `RecordView`, which shows the loading state until it is known
 * whether the user is logged in. A visitor is a user without an id.
 *
 *     <RecordView record={useCommonRecord('user')}>{({ id }) => (id ? <Trips /> : <LoginPrompt />)}</RecordView>
 */
export function useCommonRecord<N extends Name>(name: N) {
  const common = useCommonData();
  const answer = common[name];
  const isUnknown = answer === undefined;
  // The flag is only false after the first request has ended.
  const error = isUnknown && common.targetLoadings?.[name] === false ? LOAD_ERROR : undefined;
  const refresh = usePersistFn(() => {
    common.refresh([name]);
  });
  useScreenRefetch(refresh);
  useEffect(() => {
    if (isUnknown) refresh();
  }, [isUnknown]);
  return { answer, loading: isUnknown && !error, error, refresh };
}
