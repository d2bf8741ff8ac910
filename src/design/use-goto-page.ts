import { useCommonData } from '@/app/shell/common-data/common-data';
import { useEnv } from '@/app/shell/contexts';
import { loggedInAddress } from '@/app/shell/logged-in-pages';
import { useWithCheckedLogin } from '@/app/shell/use-with-login';
import { NavigationService, type RouteParams } from '@/platform/navigation';
import { usePersistFn } from '@/platform/use-persist-fn';
import type { MemberProfile } from '@/services/types/account';

/** Opens a link from a design: a path of the app, a URL, or "login:" with a page that needs a login. */
export type GotoPage = (path?: string, params?: RouteParams) => void;

const LOGGED_IN = 'login:';

/** Opens the PLUS membership, its purchase, or the identity check that it requires. */
function openPlusMembership({ verifyStatus, plusMemberRecordList = [] }: MemberProfile) {
  if (verifyStatus !== 'SUCCESS') {
    NavigationService.navigate('CreateCertification', { from: 'PlusMemberBuy' });
  } else NavigationService.navigate(plusMemberRecordList.length > 0 ? 'PlusMemberCenter' : 'PlusMemberBuy');
}

export function useGotoPage(): GotoPage {
  const { url = '' } = useEnv();
  const { getOrFetch } = useCommonData();
  const openLoggedIn = useWithCheckedLogin()(async (page: string) =>
    NavigationService.navigate('WebPage', { url: await loggedInAddress(page, url) }),
  );
  return usePersistFn((path, params) => {
    if (!path) return;
    if (path === '/member-center/plus-member-center') {
      getOrFetch('memberInfo', { force: true }).then(member => member && openPlusMembership(member));
    } else if (path.startsWith(LOGGED_IN)) {
      openLoggedIn(path.split(LOGGED_IN)[1] ?? '');
    } else NavigationService.navigate({ path }, params);
  });
}
