import { NavigationService, useLeave } from '@/platform/navigation';
import { push } from '@/platform/push';
import { appStorage, readRecord } from '@/platform/storage';
import type { LoginAnswer } from '@/services/types/login';
import { clearCookies } from '@/utils/cookies';
import { trackEvent } from '@/utils/tracking/track';
import { useCommonData } from './common-data/common-data';
import { RETURN_ROUTE_KEY, type ReturnRoute, WITHOUT_REPLACE_ROUTES } from './login-intercept';

/** Goes back to where the login was asked for, once, or else home. No way back leads to the login. */
async function jumpOutLogin(leave: (move: () => void) => void) {
  const { routeName = 'Home', params } = (await readRecord<ReturnRoute>(RETURN_ROUTE_KEY)) ?? {};
  await appStorage.remove(RETURN_ROUTE_KEY);
  leave(() => {
    const operation = WITHOUT_REPLACE_ROUTES.includes(routeName) ? 'returnTo' : 'replace';
    NavigationService[operation](routeName, params);
  });
}

/** What happens in the app when a user comes and goes. The back end has logged them in or out before. */
export function useSession() {
  const { refresh, refreshAnew } = useCommonData();
  const leave = useLeave();
  const setShowAuth = (showAuth: boolean) => refresh('routeController', { showAuth });

  return {
    /** Learns who the user is and leaves the login. */
    async loginOk({ firstLogin, extra }: LoginAnswer = {}) {
      const { user, memberInfo } = await refreshAnew(['user', 'memberInfo', 'distributorInfo']);
      if (user?.id) push.bindAlias(String(user.id));
      trackEvent({
        eventId: firstLogin ? 'USER_REGISTER' : 'USER_LOGIN',
        args: { member_id: extra?.memberId ?? memberInfo?.id },
      });
      await setShowAuth(false);
      await jumpOutLogin(leave);
    },

    /** Leaves nothing of the user on the phone. */
    async forgetUser() {
      push.unbindAlias();
      await clearCookies();
      await Promise.all([
        refresh('user', {}),
        refresh('memberInfo', {}),
        refresh('distributorInfo', {}),
        setShowAuth(true),
      ]);
    },
  };
}
