import { useCommonData } from './common-data/common-data';
import { loginIntercept, openLogin } from './login-intercept';

/**
 * For presses that mean something only to users who are logged in: visitors come to the login, and from there back.
 *
 *     const withLogin = useWithLogin();
 *
 *     <PressArea onPress={withLogin(() => NavigationService.navigate('Cart'))}>
 */
export const useWithLogin = (logIn = () => loginIntercept(true)) => useGate(logIn);

/** The same for web pages that open with the login. It may have ended, and they don't ask for one. */
export const useWithCheckedLogin = () => useGate(openLogin, { force: true });

function useGate(logIn: () => Promise<void>, options?: { force: boolean }) {
  const { getOrFetch } = useCommonData();
  return <Args extends unknown[]>(open: (...args: Args) => unknown) =>
    async (...args: Args) => {
      const user = await getOrFetch('user', options);
      if (user) return user.id ? open(...args) : logIn();
    };
}
