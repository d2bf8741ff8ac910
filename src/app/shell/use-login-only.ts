import { useFocus } from '@/platform/navigation';
import { useCommonData } from './common-data/common-data';
import { loginIntercept } from './login-intercept';

/** For screens that mean nothing to a visitor, who comes to the login and from there back. Gives the user. */
export function useLoginOnly() {
  const { user } = useCommonData();
  useFocus(() => {
    if (!user?.id) loginIntercept();
  });
  return user;
}
