/*
 * Looks up the tickets of one traveller and shows them as cards that lead on to the seat map. The
 * page holds a single `lookup`, which the form edits, a recent search replaces as a whole, and
 * `find` sends to the back end. Found tickets take the place of the form, so the length of
 * `tickets` decides which of the two views is drawn. Gaining focus empties that list and so brings
 * back the form, still filled in.
 */
import { useState } from 'react';
import { PageContainer } from '@/app/shell/page-container';
import { handedOver, useRouteParams } from '@/app/shell/route-params';
import { ScrollView } from '@/components/layout/scroll-view';
import { Notice } from '@/components/notice/notice';
import { BusinessDesignPage } from '@/design/business-design-page';
import { useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { Toast } from '@/kit/toast/toast';
import { NavigationService, useFocus } from '@/platform/navigation';
import { fetchSegList } from '@/services/flight/flight';
import type { CheckInTicket } from '@/services/types/flight/check-in';
import { useSubmit } from '@/utils/hooks/use-submit';
import { removeSpaces } from '@/utils/remove-spaces';
import { createStyle } from '@/utils/theme';
import { LookupForm, type TicketLookup } from '../ticket-lookup/lookup-form';
import { ProcessNotice } from '../ticket-lookup/process-notice';
import { RecentLookups } from './recent-lookups';
import { TicketCard } from './ticket-card';
import { useRecentLookups } from './use-recent-lookups';

/** Prefixes of the ticket numbers of the airline and its parent. Other numbers are documents. */
const TICKET_NUMBER = /^(638|594)/;

export const params = { lookup: handedOver<TicketLookup>() };

/** Finds any passenger's flights of the next days for check-in. Needs no login. */
export default function CheckSeatSelection() {
  const { formatMessage } = useIntl();
  // After a check-in was cancelled, the form is filled in with its ticket.
  const { lookup: last } = useRouteParams(params);
  // The handed-over lookup is only the initial value. Later renders keep what the user has typed
  // since.
  const [lookup, setLookup] = useState(last ?? { ceNumber: '', name: '', flightNo: '' });
  const [tickets, setTickets] = useState<CheckInTicket[]>([]);
  const recent = useRecentLookups();
  // Tickets may have changed by the return, and must be looked up again.
  useFocus(() => setTickets([]));

  // Runs in a fixed order: remember the search, ask the back end, then show cards, stay silent or
  // show the toast.
  const [find, isFinding] = useSubmit(async () => {
    // Comes before the request, so that a search that fails or finds nothing can still be picked
    // again.
    recent.add(lookup);
    // Only the request gets the number without spaces; the form and the recent searches keep it as
    // typed. For example, "638 123" is sent as "638123" and, by its prefix, with the type TN.
    const idNo = removeSpaces(lookup.ceNumber);
    const { data, code } = await fetchSegList({
      name: lookup.name,
      idType: TICKET_NUMBER.test(idNo) ? 'TN' : 'NI',
      idNo,
      flightNo: lookup.flightNo,
    });
    if (data?.tickets?.length) return setTickets(data.tickets);
    // Without data and with a code other than 200, nothing is known about the flights, so the
    // toast must not say that there are none. An empty ticket list, or code 200 without data, does
    // reach the toast.
    if (!data && code !== 200) return;
    Toast.info(
      formatMessage({ id: 'tickets.checkIn.none', defaultMessage: '此证件号/票号暂未查询到3日内航班' }),
    );
  });

  // Hands over a copy of the ticket with the name from the search added, and leaves the ticket in
  // the state unchanged.
  const open = (ticket: CheckInTicket) =>
    NavigationService.navigate('SeatSelection', { ticket: { ...ticket, guestName: lookup.name } });

  return (
    <PageContainer title={formatMessage({ id: 'tickets.checkIn.title', defaultMessage: '值机选座' })}>
      {tickets.length ? (
        <ScrollView contentContainerStyle={styles.content}>
          {tickets.map((ticket, index) => (
            <TicketCard key={index} ticket={ticket} onOpen={() => open(ticket)} />
          ))}
        </ScrollView>
      ) : (
        <>
          <Notice
            content={formatMessage({
              id: 'tickets.checkIn.enter',
              defaultMessage: '请您输入以下信息以准确获取您的行程',
            })}
            closable={false}
          />
          <ScrollView contentContainerStyle={styles.content}>
            <LookupForm lookup={lookup} onChange={setLookup} onFind={find} />
            <ProcessNotice />
            <RecentLookups
              lookups={recent.lookups}
              onPick={setLookup}
              onRemove={recent.remove}
              onClear={recent.clear}
            />
            <BusinessDesignPage path="/check-seat-selection" currentPageName="值机选座页" isBlock />
          </ScrollView>
        </>
      )}
      <Loading toast visible={isFinding} />
    </PageContainer>
  );
}

const styles = createStyle({ content: { gap: 16, padding: 12 } });
