import { useCommonData } from './common-data/common-data';
import { loginIntercept } from './login-intercept';

/**
 * For presses that mean something only to who is logged in: visitors come to the login, and from there back.
 *
 *     const forUsers = useForUsers();
 *
 *     <PressArea onPress={forUsers(() => NavigationService.navigate('Cart'))}>
 */
export function useForUsers(logIn = () => loginIntercept(true)) {
  const { learn } = useCommonData();
  return <Args extends unknown[]>(open: (...args: Args) => unknown) =>
    async (...args: Args) => {
      const user = await learn('user');
      if (user) return user.id ? open(...args) : logIn();
    };
}
