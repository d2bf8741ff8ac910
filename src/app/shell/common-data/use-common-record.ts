import { useEffect, useState } from 'react';
import { usePersistFn } from '@/platform/use-persist-fn';
import { requestFailure } from '@/services/request-error';
import { useAppReturn, useScreenRefetch } from '@/utils/hooks/use-refetch';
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
  const current = common[name];
  // When the session expires, the record becomes empty. An open screen keeps the last one, so that the input of a form isn't
  // lost. The next press opens the login.
  const [known, setKnown] = useState<typeof current>();
  const { id, status } = (current ?? {}) as { id?: number; status?: string };
  if (name !== 'user' && (id || status) && current !== known) setKnown(current);
  const answer = current && (known ?? current);
  const isUnknown = answer === undefined;
  // The flag is only false after the first request has ended.
  const error = isUnknown && common.targetLoadings?.[name] === false ? LOAD_ERROR : undefined;
  const refresh = usePersistFn(() => {
    common.refresh([name]);
  });
  useScreenRefetch(refresh);
  // The item may have changed on another phone.
  useAppReturn(refresh);
  useEffect(() => {
    if (isUnknown) refresh();
  }, [isUnknown]);
  return { answer, loading: isUnknown && !error, error, refresh };
}
