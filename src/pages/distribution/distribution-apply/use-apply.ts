import { useCommonData } from '@/app/shell/common-data/common-data';
import { useIntl } from '@/i18n/intl';
import { NavigationService, useLeave } from '@/platform/navigation';
import { getApiDistributeDistributorDetail, postApiDistributeApplyCreate } from '@/services/distribution';
import { emptyToUndefined } from '@/services/empty-to-undefined';
import type { DistributorInfo } from '@/services/types/account';
import { sendOnce } from '@/utils/send-once';

/** Applies once, and leads to where people see how far the application has got. */
export function useApply(distributor: DistributorInfo) {
  const { formatMessage } = useIntl();
  const { forceRefresh } = useCommonData();
  const leave = useLeave();

  // Its review may be over before people look, and they may be refused again.
  async function hasArrived() {
    const found = emptyToUndefined(await getApiDistributeDistributorDetail()) ?? {};
    return JSON.stringify(found) !== JSON.stringify(distributor);
  }
  async function showProgress() {
    await forceRefresh(['distributorInfo']);
    leave(() => NavigationService.replace('DistributionAudit'));
  }

  return async (application: Parameters<typeof postApiDistributeApplyCreate>[0]) => {
    await sendOnce(() => postApiDistributeApplyCreate(application), {
      text: formatMessage({ id: 'member.veteran.progress', defaultMessage: '查看进度' }),
      show: showProgress,
      hasArrived,
    });
    await showProgress();
  };
}
