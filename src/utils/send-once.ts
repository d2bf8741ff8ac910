import { translate } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { NavigationService, type RouteName } from '@/platform/navigation';
import { pause } from '@/platform/pause';
import { ignoreRequestError } from '@/services/ignore-request-error';
import { quietly } from '@/services/quietly';
import { noOutcome } from '@/services/request';
import { isInDoubt, isUnauthorized, RequestError } from '@/services/request-error';
import { errorModal, holdPage } from './dialogs';

/** Where people see how things stand, and the button that leads there. */
interface Outlook {
  text: string;
  show: () => void;
  /** Asks the back end whether it has arrived. If not, people keep the form that they have filled in. */
  hasArrived?: () => Promise<boolean>;
}

interface Options<Answer> {
  /** What the answer says came of it. An answer that says nothing counts as lost. */
  outcomeOf?: (answer: Answer) => unknown;
  /** Says why the back end refused, by default in a toast. */
  tell?: (reason: string) => unknown;
}

/**
 * Sends what books, applies or pays. After a lost answer it may have been done all the same. Then a dialog leads to where
 * people can see that, away from the screen that would send it a second time.
 *
 *     const { resultData } = await sendOnce(() => ticketBook(booking), inOrders('flight', ['FillinOrder']), {
 *       outcomeOf: reply => reply.resultData?.orderNo,
 *     });
 */
export async function sendOnce<Answer>(
  send: () => Promise<Answer>,
  outlook: Outlook,
  { outcomeOf, tell = Toast.info }: Options<NoInfer<Answer>> = {},
): Promise<Answer> {
  try {
    const answer = await quietly(send, 'caller');
    if (outcomeOf && !outcomeOf(answer)) throw noOutcome();
    return answer;
  } catch (error) {
    if (error instanceof RequestError && !isUnauthorized(error)) {
      const tip = translate('common.modal.tipTitle', '提示');
      if (isInDoubt(error)) errorModal(tip, error.message, () => look(outlook), { okText: outlook.text });
      else await tell(error.message);
    }
    throw error;
  }
}

/** Leads there, unless the back end says that nothing has arrived. */
async function look(outlook: Outlook) {
  const { hasArrived, show } = outlook;
  if (!hasArrived) return show();
  const goOn = holdPage();
  try {
    // Without an answer to this either, the same dialog opens again.
    const ask = () => sendOnce(hasArrived, outlook);
    // The request may still be on its way at the first question.
    if ((await ask()) || (await pause(3000).then(ask))) show();
    else Toast.info(translate('app.request.notArrived', '未提交成功，请重新提交'));
  } catch (error) {
    ignoreRequestError(error);
  } finally {
    goOn();
  }
}

/** The orders, loaded anew. They take the place of the screens named and of all above them. */
export const inOrders = (
  tab: 'flight' | 'extraService' | 'shop',
  leaving: readonly RouteName[] = [],
): Outlook => ({
  text: translate('flights.book.showOrders', '查看订单'),
  show: () => NavigationService.replaceFlow(['Orders', ...leaving], 'Orders', { tab }),
});
