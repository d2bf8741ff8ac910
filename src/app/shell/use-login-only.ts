import { useEffect, useEffectEvent } from 'react';
import { useLeave } from '@/platform/navigation';
import { useCommonData } from './common-data/common-data';
import { loginIntercept } from './login-intercept';

/**
 * For screens that mean nothing to a visitor, forms before all: who isn't logged in comes to the login before
 * there is anything to type, and from there back. Gives the user.
 */
export function useLoginOnly() {
  const { user } = useCommonData();
  const leave = useLeave();
  const ask = useEffectEvent(() => {
    if (!user?.id) leave(loginIntercept);
  });
  // After a slow start the app learns only later who the user is.
  const isKnown = !!user;
  useEffect(() => {
    if (isKnown) ask();
  }, [isKnown]);
  return user;
}
