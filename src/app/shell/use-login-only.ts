import { useEffect, useState } from 'react';
import { useLeave, useReturn } from '@/platform/navigation';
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
  // After the end of the session the form stays, with what people have typed. Their next press opens the login.
  const [answer, setAnswer] = useState<typeof user.answer>();
  if (isUser && answer !== user.answer) setAnswer(user.answer);
  // The app may learn only later who the user is, with another screen in front.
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
