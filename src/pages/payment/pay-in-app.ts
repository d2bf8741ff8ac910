import { useEffect, useState } from 'react';
import { translate } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { onAppReturn } from '@/platform/app-return';
import { NavigationService } from '@/platform/navigation';
import { neverStarted, type PayChannel, PayMent, PayResultCode } from '@/platform/payment';
import { errorModal } from '@/utils/dialogs';

/**
 * Runs the payment app. Unless the payment never started or was cancelled there, only the back end knows
 * whether it succeeded: some apps report a failure although it did.
 */
export async function payInApp(
  pay: () => Promise<unknown>,
): Promise<'unstarted' | 'cancelled' | 'failed' | 'finished'> {
  try {
    await pay();
  } catch (failure) {
    if (neverStarted(failure)) return 'unstarted';
    const { code, message } = failure as { code?: unknown; message?: string };
    if (code === PayResultCode.USER_CANCEL) return 'cancelled';
    if (message) Toast.info(message);
    return 'failed';
  }
  return 'finished';
}

/** Time for the result of a payment app to arrive after the user's return, in milliseconds. */
const RESULT_DELAY = 2000;

/** Waits for a payment, but not if the user returns from the payment app without a result. */
export function waitForPayment(payment: Promise<unknown>): Promise<unknown> {
  let stop = () => {};
  const isBack = new Promise<void>(resolve => {
    stop = onAppReturn(() => setTimeout(resolve, RESULT_DELAY));
  });
  return Promise.race([payment, isBack]).finally(stop);
}

export const showNotStarted = () =>
  Toast.fail(translate('payment.notStarted', '支付未能开始，请重试或选择其他支付方式'));

export const showNoWechat = () =>
  Toast.info(translate('trade.pay.noWechatChooseOther', '您尚未安装微信，请重新选择支付方式'));

/** The group that the buyer wanted to join is full. Goes back, so that they can open another one. */
export const showGroupIsFull = () =>
  errorModal(
    translate('common.modal.tipTitle', '提示'),
    translate('trade.order.groupError', '当前拼团人数已满，请重新开团'),
    () => NavigationService.pop(),
  );

/** Whether a payment app is installed. True until the phone says otherwise. */
export function useHasApp(channel: typeof PayChannel.AliPay | typeof PayChannel.WechatPay) {
  const [hasApp, setHasApp] = useState(true);
  useEffect(() => {
    PayMent.checkSupport(channel).then(
      support => setHasApp(support?.isInstall !== false),
      () => {},
    );
  }, [channel]);
  return hasApp;
}
