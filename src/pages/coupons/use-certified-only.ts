import { certificationIntercept } from '@/app/shell/certification-intercept';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { useIntl } from '@/i18n/intl';
import { postApiMemberWebProfileGet } from '@/services/member';
import { showConfirmDialog } from '@/utils/dialogs';

/**
 * Whether the member is certified. Who isn't is told why that matters, and led to where it changes:
 * `if (!(await isCertified(why))) return;`
 */
export function useCertifiedOnly() {
  const { formatMessage } = useIntl();
  const { learn } = useCommonData();
  return async (why: string) => {
    const known = await learn('memberInfo');
    if (!known) return false;
    if (known.verifyStatus === 'SUCCESS') return true;
    // Who was certified elsewhere a moment ago is, too.
    const { verifyStatus } = (await postApiMemberWebProfileGet()) ?? {};
    if (verifyStatus === 'SUCCESS') return true;
    showConfirmDialog(
      formatMessage({ id: 'common.modal.tipTitle', defaultMessage: '提示' }),
      why,
      () => certificationIntercept(),
      {
        okText: formatMessage({ id: 'coupons.region.certify', defaultMessage: '去认证' }),
        activeOk: true,
      },
    );
    return false;
  };
}
