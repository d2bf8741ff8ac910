import { certificationIntercept } from '@/app/shell/certification-intercept';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { translate } from '@/i18n/intl';
import { postApiMemberWebProfileGet } from '@/services/member';
import { showConfirmDialog } from '@/utils/dialogs';

/** Says why people have to be certified first, and leads there and back. */
export const offerCertification = (why: string) =>
  showConfirmDialog(translate('common.modal.tipTitle', '提示'), why, () => certificationIntercept(), {
    okText: translate('coupons.region.certify', '去认证'),
    activeOk: true,
  });

/**
 * Whether the member is certified. If not, a dialog says why that matters and leads there:
 *
 *     if (!(await isCertified(why))) return;
 */
export function useCertificationCheck() {
  const { getOrFetch } = useCommonData();
  return async (why: string) => {
    const known = await getOrFetch('memberInfo');
    if (!known) return false;
    if (known.verifyStatus === 'SUCCESS') return true;
    // A member who was certified elsewhere a moment ago counts, too.
    const { verifyStatus } = (await postApiMemberWebProfileGet()) ?? {};
    if (verifyStatus === 'SUCCESS') return true;
    offerCertification(why);
    return false;
  };
}
