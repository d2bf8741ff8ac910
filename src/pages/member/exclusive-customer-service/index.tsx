import { useEffect } from 'react';
import { useAppConfig } from '@/app/shell/contexts';
import { Header } from '@/app/shell/header';
import { RecordView } from '@/app/shell/record-view';
import { SafeAreaView } from '@/app/shell/safe-area-view';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { isNative } from '@/platform/flags';
import { NavigationService, useLeave } from '@/platform/navigation';
import { getChatUrl } from '@/services/flight/flight';

/** Opens the customer service chat for members. */
export default function ExclusiveCustomerService() {
  const { formatMessage } = useIntl();
  const user = useLoginOnly();
  return (
    <SafeAreaView>
      <Header title={formatMessage({ id: 'member.service.exclusive', defaultMessage: '会员专属客服' })} />
      <RecordView record={user}>{() => <ChatRedirect />}</RecordView>
    </SafeAreaView>
  );
}

/** Replaces this page with the chat, so that Back leads to the previous page. */
function ChatRedirect() {
  const { exclusiveCustomerServiceUrlApp, exclusiveCustomerServiceUrlH5 } = useAppConfig();
  const entry = isNative ? exclusiveCustomerServiceUrlApp : exclusiveCustomerServiceUrlH5;
  const leave = useLeave();
  useEffect(() => {
    if (!entry) return;
    getChatUrl({ url: String(entry) }).then(
      url => leave(() => NavigationService.replace('WebPage', { url })),
      // The request has already shown the error.
      () => leave(),
    );
  }, [entry, leave]);
  return <Loading />;
}
