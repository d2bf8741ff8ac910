import { NavigationService, useLeave } from '@/platform/navigation';
import { push } from '@/platform/push';
import { appStorage, readRecord } from '@/platform/storage';
import { logout } from '@/services/account';
import type { LoginAnswer } from '@/services/types/login';
import { clearCookies } from '@/utils/cookies';
import { trackEvent } from '@/utils/tracking/track';
import { useCommonData } from './common-data/common-data';
import type { CommonData } from './common-data/items';
import { RETURN_ROUTE_KEY, type ReturnRoute, WITHOUT_REPLACE_ROUTES } from './login-intercept';

/** In place of what the app holds of a user, down to the addresses and passengers of an order that was begun. */
const NOBODY = {
  user: {},
  memberInfo: {},
  distributorInfo: {},
  cartCount: 0,
  orderStats: [],
  preOrderCommonData: null,
  cardCommonData: null,
  giftCommonData: null,
  doorToDoorSelectedAd: null,
  ugcStagedComment: {},
  fillinOrderCommonData: {},
  routeController: { showAuth: true },
} satisfies Partial<CommonData>;

/** Goes back to where the login was asked for, once, or else home. No way back leads to the login. */
async function jumpOutLogin(leave: (move: () => void) => void) {
  const { routeName = 'Home', params } = (await readRecord<ReturnRoute>(RETURN_ROUTE_KEY)) ?? {};
  await appStorage.remove(RETURN_ROUTE_KEY).catch(() => {});
  leave(() => {
    const operation = WITHOUT_REPLACE_ROUTES.includes(routeName) ? 'returnTo' : 'replace';
    NavigationService[operation](routeName, params);
  });
}

/** What happens in the app when a user comes and goes. */
export function useSession() {
  const { refresh, refreshAnew } = useCommonData();
  const leave = useLeave();

  return {
    /** Learns who the user is, whom the back end has logged in, and leaves the login. */
    async loginOk({ firstLogin, extra }: LoginAnswer = {}) {
      const { user, memberInfo } = await refreshAnew(['user', 'memberInfo', 'distributorInfo']);
      if (user?.id) push.bindAlias(String(user.id));
      trackEvent({
        eventId: firstLogin ? 'USER_REGISTER' : 'USER_LOGIN',
        args: { member_id: extra?.memberId ?? memberInfo?.id },
      });
      await refresh('routeController', { showAuth: false });
      await jumpOutLogin(leave);
    },

    /** Logs out, leaves nothing of the user on the phone and shows the home tab. */
    async logOut() {
      await logout();
      push.unbindAlias();
      await clearCookies();
      await refresh(Promise.resolve(NOBODY));
      NavigationService.navigate('Home');
    },
  };
}
