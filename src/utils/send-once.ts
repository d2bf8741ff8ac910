import { translate } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { NavigationService, type RouteName } from '@/platform/navigation';
import { pause } from '@/platform/pause';
import { quietly } from '@/services/quietly';
import { unknownResultError } from '@/services/request';
import { isUnauthorized, mayHaveSucceeded, RequestError } from '@/services/request-error';
import { blockPage, errorModal, showConfirmDialog } from './dialogs';

/** Where the user can check whether the request succeeded, and the text of the button that leads there. */
interface ResultScreen {
  text: string;
  show: () => unknown;
  /** Asks the back end whether the request arrived. If not, the user can submit the form again. */
  hasArrived?: () => Promise<boolean>;
  /** Called when the request has not arrived. */
  onMissing?: () => void;
}

interface Options<Answer> {
  /** Returns the result in a response. A response without one counts as lost. */
  getResult?: (answer: Answer) => unknown;
  /** Shows why the back end refused, by default in a toast. */
  showError?: (reason: string, error: RequestError) => unknown;
}

/**
 * The check of the last request that had not arrived, and the visit to its form. A slow back end may still carry the request
 * out, so the check is repeated before the form is sent again.
 */
let missing: { visit?: string; hasArrived: () => Promise<boolean> } | undefined;
const getVisit = () => NavigationService.getCurrentNav()?.key;

/**
 * Sends a request that must not be sent twice, such as a booking, an application or a payment. If the response is lost,
 * the request may have succeeded. Then a dialog takes the user to a screen that shows it, away from the form.
 *
 *     const { resultData } = await sendOnce(() => ticketBook(booking), inOrders('flight', ['FillinOrder']), {
 *       getResult: reply => reply.resultData?.orderNo,
 *     });
 */
export async function sendOnce<Answer>(
  send: () => Promise<Answer>,
  resultScreen: ResultScreen,
  { getResult, showError = reason => Toast.info(reason) }: Options<NoInfer<Answer>> = {},
): Promise<Answer> {
  const lastCheck = missing?.visit === getVisit() ? missing?.hasArrived : undefined;
  const check = resultScreen.hasArrived;
  // The user may have changed the form since the last request, so each has its own check.
  const hasArrived = lastCheck && check ? async () => (await lastCheck()) || check() : check;
  try {
    if (lastCheck && (await quietly(lastCheck, 'caller'))) throw unknownResultError();
    const answer = await quietly(send, 'caller');
    if (getResult && !getResult(answer)) throw unknownResultError();
    missing = undefined;
    return answer;
  } catch (error) {
    if (error instanceof RequestError && !isUnauthorized(error)) {
      const tip = translate('common.modal.tipTitle', '提示');
      if (mayHaveSucceeded(error))
        errorModal(tip, error.message, () => openResult({ ...resultScreen, hasArrived }), {
          okText: resultScreen.text,
        });
      else await showError(error.message, error);
    }
    throw error;
  }
}

/** Opens the screen that shows the result, unless the request never arrived. */
async function openResult(resultScreen: ResultScreen) {
  const { text, hasArrived, onMissing, show } = resultScreen;
  if (!hasArrived) return show();
  // The user may leave the form during the check.
  const visit = getVisit();
  const goOn = blockPage();
  const check = () => quietly(hasArrived, 'caller');
  try {
    // At the first check the request may still be on its way.
    if ((await check()) || (await pause(3000).then(check))) await show();
    else {
      missing = { visit, hasArrived };
      Toast.info(translate('app.request.notArrived', '未提交成功，请重新提交'));
      onMissing?.();
    }
  } catch (error) {
    if (!(error instanceof RequestError)) throw error;
    // The screen with the result opens after the login.
    if (isUnauthorized(error)) return await show();
    // The result is still unknown, so the user can only check again or leave, but not submit the form again.
    showConfirmDialog(
      translate('common.modal.tipTitle', '提示'),
      error.message,
      () => openResult(resultScreen),
      {
        okText: text,
        cancelText: translate('trade.payResult.backToHome', '返回首页'),
        onCancel: () => NavigationService.resetHome('Home'),
        allowGoBack: false,
      },
    );
  } finally {
    goOn();
  }
}

/** Opens the order list, and closes the `leaving` screens and all above them. */
export const inOrders = (
  tab: 'flight' | 'extraService' | 'shop',
  leaving: readonly RouteName[] = [],
): ResultScreen => ({
  text: translate('flights.book.showOrders', '查看订单'),
  show: () => NavigationService.replaceFlow(['Orders', ...leaving], 'Orders', { tab }),
});
