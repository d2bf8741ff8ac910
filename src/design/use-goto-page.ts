import { useCommonData } from '@/app/shell/common-data/common-data';
import { useEnv } from '@/app/shell/contexts';
import { loggedInAddress } from '@/app/shell/logged-in-pages';
import { openLogin } from '@/app/shell/login-intercept';
import { NavigationService, type RouteParams } from '@/platform/navigation';
import { ignoreRequestError } from '@/services/ignore-request-error';
import type { MemberProfile } from '@/services/types/account';
import { getApiUserWebCurrentUser } from '@/services/user';
import { usePersistFn } from '@/utils/hooks/use-persist-fn';

/** Opens a link that a designer chose: a path of the app, a web address, or a page that needs the user's login. */
export type GotoPage = (path?: string, params?: RouteParams) => void;

const LOGGED_IN = 'login:';

/** The page of the paid membership depends on what the member has. */
function openPlusMembership({ verifyStatus, plusMemberRecordList = [] }: MemberProfile) {
  if (verifyStatus !== 'SUCCESS') {
    NavigationService.navigate('CreateCertification', { from: 'PlusMemberBuy' });
  } else NavigationService.navigate(plusMemberRecordList.length > 0 ? 'PlusMemberCenter' : 'PlusMemberBuy');
}

async function openLoggedIn(page: string, backend: string) {
  // The login that the app remembers may have ended, and the page itself doesn't ask for one.
  const user = await getApiUserWebCurrentUser();
  if (!user?.id) return openLogin();
  NavigationService.navigate('WebPage', { url: await loggedInAddress(page, backend) });
}

export function useGotoPage(): GotoPage {
  const { url = '' } = useEnv();
  const { learn } = useCommonData();
  return usePersistFn((path, params) => {
    if (!path) return;
    if (path === '/member-center/plus-member-center') {
      learn('memberInfo').then(member => member && openPlusMembership(member));
    } else if (path.startsWith(LOGGED_IN)) {
      openLoggedIn(path.split(LOGGED_IN)[1] ?? '', url).catch(ignoreRequestError);
    } else NavigationService.navigate({ path }, params);
  });
}
