import { useOnlineChat } from '@/app/shell/online-chat';
import { useSession } from '@/app/shell/session';
import { useIntl } from '@/i18n/intl';
import { NavigationService } from '@/platform/navigation';
import { destroyAccount } from '@/services/account';
import { sendOnce } from '@/utils/send-once';

/** Applies for the end of the account and leaves it. Gives the working days that it takes. */
export function useCloseAccount() {
  const { formatMessage } = useIntl();
  const { logOut } = useSession();
  const openChat = useOnlineChat();
  return async (application: Parameters<typeof destroyAccount>[0]) => {
    const days = await sendOnce(() => destroyAccount(application), {
      // Nobody else can tell whether the application has arrived.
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
