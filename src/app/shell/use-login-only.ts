import { useEffect, useState } from 'react';
import { useLeave, useReturn } from '@/platform/navigation';
import { usePersistFn } from '@/platform/use-persist-fn';
import { useCommonRecord } from './common-data/use-common-record';
import { loginIntercept } from './login-intercept';

/**
 * For screens that need a login, such as forms: opens the login at once if the user isn't logged in. Returns the user as
 * a record:
 *
 *     const user = useLoginOnly();
 *
 *     <RecordView record={user}>{({ mobile }) => <MobileForm mobile={mobile} />}</RecordView>
 */
export function useLoginOnly() {
  const user = useCommonRecord('user');
  const leave = useLeave();
  const isUser = !!user.answer?.id;
  // When the session expires, the form stays with its input. The next press opens the login.
  const [answer, setAnswer] = useState<typeof user.answer>();
  if (isUser && answer !== user.answer) setAnswer(user.answer);
  // The user may become known while another screen is in front.
  const isKnown = !!user.answer;
  const ask = usePersistFn(() => {
    if (isKnown && !isUser) leave(loginIntercept);
  });
  useEffect(() => {
    if (isKnown) ask();
  }, [isKnown]);
  useReturn(ask);
  return { ...user, answer, loading: !answer && !user.error };
}
