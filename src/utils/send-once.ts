import { translate } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { NavigationService, type RouteName } from '@/platform/navigation';
import { quietly } from '@/services/quietly';
import { isInDoubt, isUnauthorized, RequestError } from '@/services/request-error';
import { errorModal } from './dialogs';

/** Where people see how things stand, and the button that leads there. */
interface Outlook {
  text: string;
  show: () => void;
}

/**
 * Sends what books, applies or pays. When nobody knows whether it was done, people can only go and see: the screen that
 * would send it a second time is left.
 *
 *     await sendOnce(() => fetchRefundApply(application), inOrders('flight', ['RequestRefund', 'ConfirmRefundInfo']));
 *
 * `tell` says why the back end refused.
 */
export async function sendOnce<Answer>(
  send: () => Promise<Answer>,
  { text, show }: Outlook,
  tell: (reason: string) => void = Toast.info,
): Promise<Answer> {
  try {
    return await quietly(send, 'told');
  } catch (error) {
    if (error instanceof RequestError && !isUnauthorized(error)) {
      const tip = translate('common.modal.tipTitle', '提示');
      if (isInDoubt(error)) errorModal(tip, error.message, show, { okText: text });
      else tell(error.message);
    }
    throw error;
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
