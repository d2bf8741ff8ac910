/*
 * Lists tickets page by page, each as a card with its flights, its price and either buttons or a
 * text. The query goes through the pagination hook to the given service function, and the rows
 * that come back are drawn one by one with the result of the action callback. Rows have two
 * shapes, the user's orders and tickets found by document, and the presence of itemId tells them
 * apart for both the list key and the card.
 */
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { PagedList } from '@/components/list/paged-list';
import { type OrderButton, OrderButtons } from '@/components/order/order-buttons';
import { Section } from '@/components/page/section';
import { FlightLines, OrderPrice } from '@/components/ticket-order/order-card';
import { useIntl } from '@/i18n/intl';
import type { FlightOrderItem } from '@/services/types/flight/orders';
import type { TripFlight, TripTicket } from '@/services/types/flight/trips';
import type { PageQuery } from '@/services/types/query';
import { usePagination } from '@/utils/hooks/use-pagination';
import { createStyle } from '@/utils/theme';

type Ticket = FlightOrderItem | TripTicket;

interface MyOrderProps<Query, Row extends Ticket> {
  /**
   * The query travels as reqData beside the page fields, so a service function has to read its
   * filters from there.
   */
  func: (page: PageQuery & { reqData?: Query }) => Promise<{ data: Row[]; total: number }>;
  query: Query;
  /** Buttons, or a text that says why there are none. */
  action: (row: Row) => OrderButton[] | string;
  empty?: ReactNode;
}

/** Tickets with their actions. */
export function MyOrder<Query, Row extends Ticket>({ func, query, action, empty }: MyOrderProps<Query, Row>) {
  const tickets = usePagination({ getData: func, initArgs: { reqData: query } });
  return (
    <PagedList
      pages={tickets}
      keyExtractor={ticket => ('itemId' in ticket ? ticket.itemId : `${ticket.ticketNo}`)}
      renderItem={({ item }) => <TicketCard ticket={item} action={action(item)} />}
      extraData={action}
      empty={empty}
      contentContainerStyle={styles.list}
    />
  );
}

/**
 * The type of the action decides what stands at the bottom. An empty string is still a text, so it
 * replaces the buttons too.
 */
function TicketCard({ ticket, action }: { ticket: Ticket; action: OrderButton[] | string }) {
  const { formatMessage } = useIntl();
  // A ticket may have an order number, too.
  const isOrder = 'itemId' in ticket;
  // Orders keep their flights split by direction, so they are joined with the outbound ones first.
  // A missing list counts as empty.
  const legs: Omit<TripFlight, 'flightTime'>[] = isOrder
    ? [...(ticket.goJourneys ?? []), ...(ticket.backJourneys ?? [])]
    : (ticket.flights ?? []);
  // Moments need more than ten characters, which a date alone does not have. For "2027-01-08" and
  // "08:30" both parts fail and the joined text is used.
  return (
    <Section
      isFull
      title={
        isOrder
          ? formatMessage(
              { id: 'tickets.lookup.order', defaultMessage: '订单号：{number}' },
              { number: ticket.orderNo },
            )
          : formatMessage(
              { id: 'tickets.lookup.ticket', defaultMessage: '电子客票号：{number}' },
              { number: ticket.ticketNo },
            )
      }
      style={styles.card}
    >
      <View style={styles.content}>
        {legs.map((leg, index) => (
          <FlightLines
            key={index}
            flightNo={leg.flightNo}
            from={leg.orgAirport?.cityName}
            to={leg.dstAirport?.cityName}
            departTime={momentOf(leg.departDate, leg.departTime)}
            arrivalTime={momentOf(leg.arrivalDate, leg.arrivalTime)}
          />
        ))}
        <OrderPrice price={priceOf(ticket)} />
      </View>
      {typeof action === 'string' ? (
        <Text style={styles.reason}>{action}</Text>
      ) : (
        <OrderButtons buttons={action} />
      )}
    </Section>
  );
}

/** Each field may contain both date and time. */
const momentOf = (date = '', time = '') =>
  [date, time, `${date} ${time}`].find(text => text.length > 10 && isValid(parseISO(text)));

/**
 * Number makes "0" and 0 equal, so an order with either status shows the amount still to pay.
 * Otherwise the fare steps in when the paid total is missing or 0.
 */
const priceOf = (ticket: Ticket) =>
  'payStatus' in ticket && Number(ticket.payStatus) === 0
    ? ticket.cashPricePay
    : ticket.totalCashPaid || ticket.fare;

const styles = createStyle({
  list: { paddingHorizontal: 12, paddingTop: 8 },
  card: { marginBottom: 8 },
  content: { gap: 8, paddingHorizontal: 12, paddingTop: 12, paddingBottom: 4 },
  reason: { text: 'hint', paddingHorizontal: 12, paddingBottom: 12, textAlign: 'right' },
});
