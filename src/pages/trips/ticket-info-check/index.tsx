import { useEffect } from 'react';
import { needed, text, useRouteParams } from '@/app/shell/route-params';
import { FormPage } from '@/components/form/form-page';
import { useForm } from '@/components/form/use-form';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { NavigationService } from '@/platform/navigation';
import { createStyle } from '@/utils/theme';
import { userStorage } from '@/utils/user-storage';
import { readTicketQuery } from '../ticket-query';

export const params = { link: needed(text) };

/** Asks for the last digits of the passenger's document, before the ticket behind a link is shown. */
export default function TicketInfoCheck() {
  const { formatMessage } = useIntl();
  const { link: query } = useRouteParams(params);
  const getLink = useTicketLink(readTicketQuery(query)?.link);
  const form = useForm<{ idCardSuffix: string }>();
  return (
    <FormPage title={formatMessage({ id: 'trips.check.title', defaultMessage: '旅客信息填写' })}>
      <FormattedMessage id="trips.check.document" defaultMessage="证件号后六位" style={styles.label} />
      <form.Card>
        <form.Text
          keepsSpaces
          name="idCardSuffix"
          placeholder={{ id: 'trips.check.placeholder', defaultMessage: '请填写订票预留的证件号码号后6位' }}
          required={{ id: 'trips.check.missing', defaultMessage: '请填写订票预留的证件号码号后6位' }}
          fieldProps={{ autoCorrect: false, autoCapitalize: 'none' }}
        />
      </form.Card>
      <form.Submit
        onSubmit={async ({ idCardSuffix }) => {
          const query = { idCardSuffix, link: await getLink() };
          // Another ticket may already be open.
          NavigationService.push('TicketInfo', { passongerCheck: JSON.stringify(query) });
        }}
      >
        {formatMessage({ id: 'trips.check.next', defaultMessage: '下一步' })}
      </form.Submit>
    </FormPage>
  );
}

/** Returns the link, or the last one. A reload loses the link, because it isn't in the browser's address. */
function useTicketLink(given?: string) {
  useEffect(() => {
    if (given)
      userStorage()
        .set('ticket_link', given)
        .catch(() => {});
  }, [given]);
  const getLast = () =>
    userStorage()
      .get('ticket_link')
      .catch(() => null);
  return async () => given ?? (await getLast()) ?? undefined;
}

const styles = createStyle({
  label: { text: 'heading', marginBottom: 12, lineHeight: 22 },
});
