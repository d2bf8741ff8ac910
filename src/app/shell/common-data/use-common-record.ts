import { useEffect } from 'react';
import { usePersistFn } from '@/platform/use-persist-fn';
import { requestFailure } from '@/services/request-error';
import { useShown } from '@/utils/hooks/use-renewal';
import { useCommonData } from './common-data';
import type { Name } from './requests';

const NO_ANSWER = requestFailure('');

/**
 * What the back end says of the user, as a record for `RecordView`. While it hasn't come nobody knows whether this
 * is a visitor or a member, certified or not. A visitor is a user without an id.
 *
 *     <RecordView record={useCommonRecord('user')}>{({ id }) => (id ? <Trips /> : <LoginPrompt />)}</RecordView>
 */
export function useCommonRecord<N extends Name>(name: N) {
  const common = useCommonData();
  const answer = common[name];
  const isUnknown = answer === undefined;
  // Before the first request has ended there is no flag.
  const error = isUnknown && common.targetLoadings?.[name] === false ? NO_ANSWER : undefined;
  const refresh = usePersistFn(() => {
    common.refresh([name]);
  });
  useShown(refresh);
  useEffect(() => {
    if (isUnknown) refresh();
  }, [isUnknown]);
  return { answer, loading: isUnknown && !error, error, refresh };
}
