import { useCommonData } from './common-data/common-data';
import { loginIntercept, openLogin } from './login-intercept';

/**
 * Wraps press handlers that need a login: for visitors they open the login instead, which returns to the screen.
 *
 *     const withLogin = useWithLogin();
 *
 *     <PressArea onPress={withLogin(() => NavigationService.navigate('Cart'))}>
 */
export const useWithLogin = (logIn = () => loginIntercept(true)) => useGate(logIn);

/**
 * Like `useWithLogin`, but first asks the back end whether the session is still valid. For web pages, which don't open
 * the login themselves.
 */
export const useWithCheckedLogin = () => useGate(openLogin, { force: true });

function useGate(logIn: () => Promise<void>, options?: { force: boolean }) {
  const { getOrFetch } = useCommonData();
  return <Args extends unknown[]>(open: (...args: Args) => unknown) =>
    async (...args: Args) => {
      const user = await getOrFetch('user', options);
      if (user) return user.id ? open(...args) : logIn();
    };
}
