import { certificationIntercept } from '@/app/shell/certification-intercept';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { translate } from '@/i18n/intl';
import { useFrontCheck } from '@/platform/navigation';
import { postApiMemberWebProfileGet } from '@/services/member';
import { showConfirmDialog } from '@/utils/dialogs';

/** Explains why a certification is required, and opens it. Afterwards the user returns to the current screen. */
export const offerCertification = (why: string) =>
  showConfirmDialog(translate('common.modal.tipTitle', '提示'), why, () => certificationIntercept(), {
    okText: translate('coupons.region.certify', '去认证'),
    activeOk: true,
  });

/**
 * Checks whether the user is certified. If not, a dialog explains why it is required and opens the certification:
 *
 *     if (!(await isCertified(why))) return;
 */
export function useCertificationCheck() {
  const { getOrFetch } = useCommonData();
  const isInFront = useFrontCheck();
  return async (why: string) => {
    const member = await getOrFetch('memberInfo');
    if (!member) return false;
    if (member.verifyStatus === 'SUCCESS') return true;
    // The user may have been certified on another device since.
    const { verifyStatus } = (await postApiMemberWebProfileGet()) ?? {};
    if (verifyStatus === 'SUCCESS') return true;
    // The user may have gone back meanwhile.
    if (isInFront()) offerCertification(why);
    return false;
  };
}
