import { useCommonData } from '@/app/shell/common-data/common-data';
import { useIntl } from '@/i18n/intl';
import { NavigationService, useLeave } from '@/platform/navigation';
import { getApiDistributeDistributorDetail, postApiDistributeApplyCreate } from '@/services/distribution';
import { emptyToUndefined } from '@/services/empty-to-undefined';
import type { DistributorInfo } from '@/services/types/account';
import { sendOnce } from '@/utils/send-once';

/** Returns a function that sends the application once and then shows its status. */
export function useApply(distributor: DistributorInfo) {
  const { formatMessage } = useIntl();
  const { forceRefresh } = useCommonData();
  const leave = useLeave();

  // Compares the whole record, because a quick review may end with the same status as before.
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
