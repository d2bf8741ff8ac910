import { useCommonData } from '@/app/shell/common-data/common-data';
import { useIntl } from '@/i18n/intl';
import { NavigationService, useLeave } from '@/platform/navigation';
import { getApiDistributeDistributorDetail, postApiDistributeApplyCreate } from '@/services/distribution';
import { emptyToUndefined } from '@/services/empty-to-undefined';
import type { DistributorInfo } from '@/services/types/account';
import { getApiUserWebCurrentUser } from '@/services/user';
import { sendOnce } from '@/utils/send-once';

/** Returns a function that sends the application once and then shows its status. */
export function useApply(distributor: DistributorInfo) {
  const { formatMessage } = useIntl();
  const { forceRefresh } = useCommonData();
  const leave = useLeave();

  // Compares the whole record, because a quick review may end with the same status as before.
  async function hasArrived() {
    const found = emptyToUndefined(await getApiDistributeDistributorDetail()) ?? {};
    const user = await getApiUserWebCurrentUser();
    // Visitors get an empty record. If the session has expired, the next screen opens the login.
    return !user?.id || JSON.stringify(found) !== JSON.stringify(distributor);
  }
  const showProgress = () => NavigationService.replaceFlow(['DistributionApply'], 'DistributionAudit', {});

  return async (application: Parameters<typeof postApiDistributeApplyCreate>[0]) => {
    await sendOnce(() => postApiDistributeApplyCreate(application), {
      text: formatMessage({ id: 'member.veteran.progress', defaultMessage: '查看进度' }),
      show: () => forceRefresh(['user', 'distributorInfo']).then(showProgress),
      hasArrived,
    });
    await forceRefresh(['distributorInfo']);
    leave(showProgress);
  };
}
