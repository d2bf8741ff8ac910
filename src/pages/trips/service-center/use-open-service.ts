/*
 * Turns the target string of a service into a navigation. The form of the string selects the
 * route, and some routes first ask for a login or load the member's data. The whole process runs
 * inside the one-tap guard, which receives its promise.
 */
import { useCommonData } from '@/app/shell/common-data/common-data';
import { useEnv } from '@/app/shell/contexts';
import { loggedInAddress } from '@/app/shell/logged-in-pages';
import { useWithCheckedLogin } from '@/app/shell/use-with-login';
import { useIntl } from '@/i18n/intl';
import { NavigationService, type PlainRouteName } from '@/platform/navigation';
import { showConfirmDialog } from '@/utils/dialogs';
import { useOneTap } from '@/utils/hooks/use-one-tap';

/**
 * Prefixes are cut off by their length: 'certificate:PointsUpdatePassword' leaves
 * 'PointsUpdatePassword', which is used as the route name.
 */
const LOGGED_IN = 'login:';
const CERTIFIED = 'certificate:';

/**
 * Returns a function that opens the target of a service: a web page, a web page with login, a screen, or a
 * screen for verified members.
 */
export function useOpenService() {
  const { formatMessage } = useIntl();
  const { url: backend = '' } = useEnv();
  const { getOrFetch } = useCommonData();
  const withLogin = useWithCheckedLogin();

  // The address is built inside the wrapped function, so only when that runs and not already at
  // the tap.
  const openLoggedIn = withLogin(async (page: string) => {
    NavigationService.navigate('WebPage', { url: await loggedInAddress(page, backend) });
  });

  async function openForCertified(from: PlainRouteName) {
    const member = await getOrFetch('memberInfo');
    // Without member data nothing opens, neither the service nor the dialog.
    if (!member) return;
    // Any status but 'SUCCESS' leads to the dialog, and `from` tells the certification screen
    // which service was wanted.
    if (member.verifyStatus === 'SUCCESS') return NavigationService.navigate(from);
    showConfirmDialog(
      formatMessage({ id: 'trips.delay.tips', defaultMessage: '温馨提示' }),
      formatMessage({
        id: 'trips.services.certify',
        defaultMessage: '该功能须进行会员认证才能使用，快去认证吧~',
      }),
      () => NavigationService.navigate('CreateCertification', { from }),
      {
        okText: formatMessage({ id: 'trips.services.toCertify', defaultMessage: '去认证' }),
        cancelText: formatMessage({ id: 'common.helper.cancel', defaultMessage: '取消' }),
      },
    );
  }

  // An absent or empty target does nothing. The plain path comes last because it accepts whatever
  // the earlier checks didn't recognise.
  return useOneTap(async (target?: string) => {
    if (!target) return;
    if (target.startsWith('http')) NavigationService.navigate('WebPage', { url: target });
    else if (target.startsWith(LOGGED_IN)) await openLoggedIn(target.slice(LOGGED_IN.length));
    else if (target.startsWith(CERTIFIED)) {
      await openForCertified(target.slice(CERTIFIED.length) as PlainRouteName);
    } else if (target === '/member-center/plus-member-center') {
      // The membership may have been bought on another phone.
      const member = await getOrFetch('memberInfo', { force: true });
      // One record is enough to count as a member; a missing or empty list leads to the purchase
      // screen.
      const isPlus = !!member?.plusMemberRecordList?.length;
      if (member) NavigationService.navigate(isPlus ? 'PlusMemberCenter' : 'PlusMemberBuy');
    } else NavigationService.navigate({ path: target });
  });
}
