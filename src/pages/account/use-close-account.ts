import { useOnlineChat } from '@/app/shell/online-chat';
import { useSession } from '@/app/shell/session';
import { useIntl } from '@/i18n/intl';
import { NavigationService } from '@/platform/navigation';
import { destroyAccount } from '@/services/account';
import { sendOnce } from '@/utils/send-once';

/** Applies to close the account and logs out. Returns the working days until the account is closed. */
export function useCloseAccount() {
  const { formatMessage } = useIntl();
  const { logOut } = useSession();
  const openChat = useOnlineChat();
  return async (application: Parameters<typeof destroyAccount>[0]) => {
    const days = await sendOnce(() => destroyAccount(application), {
      // If the response is lost, only customer service knows whether the application arrived.
      text: formatMessage({ id: 'app.service.label', defaultMessage: '联系客服' }),
      show() {
        NavigationService.resetHome('Home');
        openChat({ showTopInset: true });
      },
    });
    await logOut({ isOver: true });
    return days;
  };
}
