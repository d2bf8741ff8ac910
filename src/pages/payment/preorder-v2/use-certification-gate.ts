/*
 * Watches the member record and raises a dialog over the purchase screen when the member isn't
 * verified. Each button of the dialog leaves the screen: confirming passes the identity check to
 * `leave`, while cancelling or closing just leaves.
 */
import { useEffect } from 'react';
import { certificationIntercept } from '@/app/shell/certification-intercept';
import { useCommonRecord } from '@/app/shell/common-data/use-common-record';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { translate } from '@/i18n/intl';
import { useLeave } from '@/platform/navigation';
import { usePersistFn } from '@/platform/use-persist-fn';
import { showConfirmDialog } from '@/utils/dialogs';
import type { Purchase } from '@/utils/purchase';

/** Only verified members can buy here. Others are sent to the identity check, and return afterwards. */
export function useCertificationGate(purchase?: Purchase) {
  useLoginOnly();
  const { id, verifyStatus } = useCommonRecord('memberInfo').answer ?? {};
  const leave = useLeave();
  // Stays false until the record has an `id`, so nobody is asked while the answer is still
  // undefined.
  const isUncertified = !!id && verifyStatus !== 'SUCCESS';
  const ask = usePersistFn(() =>
    showConfirmDialog(
      translate('common.modal.tipTitle', '提示'),
      translate('payment.people.uncertified', '您好像还未进行会员认证哦，请进行会员认证后再进行购买吧~'),
      () => leave(() => certificationIntercept()),
      {
        okText: translate('payment.people.certify', '去认证'),
        cancelText: translate('common.modal.backBtn', '返回'),
        onCancel: () => leave(),
        onClose: () => leave(),
        activeOk: true,
      },
    ),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: asks again if the open screen gets another purchase
  useEffect(() => {
    // What `ask` returns becomes the effect's cleanup, which React runs before the next ask and on
    // unmount.
    if (isUncertified) return ask();
  }, [isUncertified, purchase]);
}
