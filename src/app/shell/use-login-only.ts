import { useEffect } from 'react';
import { useLeave } from '@/platform/navigation';
import { usePersistFn } from '@/platform/use-persist-fn';
import { useCommonRecord } from './common-data/use-common-record';
import { loginIntercept } from './login-intercept';

/**
 * For screens that mean nothing to a visitor, forms before all: whoever isn't logged in comes to the login before
 * there is anything to type, and from there back. Gives the user as a record, for what shows something of them:
 *
 *     const user = useLoginOnly();
 *
 *     <RecordView record={user}>{({ mobile }) => <MobileForm mobile={mobile} />}</RecordView>
 */
export function useLoginOnly() {
  const user = useCommonRecord('user');
  const leave = useLeave();
  const isUser = !!user.answer?.id;
  const ask = usePersistFn(() => {
    if (!isUser) leave(loginIntercept);
  });
  // After a slow start the app learns only later who the user is.
  const isKnown = !!user.answer;
  useEffect(() => {
    if (isKnown) ask();
  }, [isKnown]);
  return isUser ? user : { ...user, answer: undefined, loading: !user.error };
}
