import { type ReactNode, useState } from 'react';
import { ScrollView } from '@/components/layout/scroll-view';
import { Notice } from '@/components/notice/notice';
import type { OrderButton } from '@/components/order/order-buttons';
import { getTripList } from '@/services/flight/flight';
import type { TripQuery, TripTicket } from '@/services/types/flight/trips';
import { ID_CARD_REG } from '@/utils/constants/patterns';
import { createStyle } from '@/utils/theme';
import { LookupForm, type TicketLookup } from './lookup-form';
import { MyOrder } from './my-order';
import { ProcessNotice } from './process-notice';

interface DocumentProcessProps {
  /** The service that the ticket is for. */
  type?: string;
  /** Gets the flight number as typed, because a ticket may have several flights. */
  action: (ticket: TripTicket, flightNo?: string) => OrderButton[];
  empty?: ReactNode;
  func?: (...query: Parameters<typeof getTripList>) => ReturnType<typeof getTripList>;
  noticeTitle?: string;
  tip?: boolean;
  /** Shown below the form, instead of the notice about check-in. */
  children?: ReactNode;
}

/** Finds any passenger's tickets by name and document. */
export function DocumentProcess({
  type = '',
  action,
  empty,
  func = getTripList,
  noticeTitle,
  tip,
  children = <ProcessNotice tip={tip} />,
}: DocumentProcessProps) {
  const [lookup, setLookup] = useState<TicketLookup>({ ceNumber: '', name: '', flightNo: '' });
  const [query, setQuery] = useState<TripQuery>();
  if (query) {
    return (
      <MyOrder
        func={func}
        query={query}
        action={ticket => getRefusalReason(type, ticket) ?? action(ticket, query.flightNo)}
        empty={empty}
      />
    );
  }
  function find() {
    const { ceNumber, name, flightNo } = lookup;
    const document = ID_CARD_REG.test(ceNumber)
      ? { docID: ceNumber, docType: 'NI' as const }
      : { ticketNo: ceNumber };
    setQuery({ passengerName: name, flightNo, ...document });
  }
  return (
    <>
      <Notice content={noticeTitle} closable={false} />
      <ScrollView contentContainerStyle={styles.content}>
        <LookupForm lookup={lookup} onChange={setLookup} onFind={find} />
        {children}
      </ScrollView>
    </>
  );
}

/** Returns why a service can't be bought for a ticket, or undefined if it can. */
function getRefusalReason(type: string, ticket: TripTicket): string | undefined {
  const { buyMeal, mealMessage, buyLuggage, luggageMessage } = ticket;
  const offers: Partial<Record<string, [isOffered?: boolean, message?: string]>> = {
    CS: [buyMeal, mealMessage],
    XL: [buyLuggage, luggageMessage],
    JHSC: [ticket.updagradeJH, ticket.updagradeJHMessage],
    DJKSC: [ticket.updagradeDJK, ticket.updagradeDJKMessage],
  };
  const [isOffered, message = ''] = offers[type] ?? [true];
  return isOffered ? undefined : message;
}

const styles = createStyle({ content: { gap: 16, padding: 12 } });
