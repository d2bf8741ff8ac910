import { parseISO } from 'date-fns/parseISO';
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { OrderHead, PayTip } from '@/components/order/order-head';
import { FormatFee } from '@/components/price/format-fee';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import type { CodeTable } from '@/utils/constants/code-table';
import { createStyle } from '@/utils/theme';
import { FlightOrderTag } from './flight-order-tag';

const DONE = '#009944';
const UNDONE = '#DF3409';
const OVER = '#A1A1A1';

const WAITING = '#F8A306';

/** Of single tickets and extras. */
const TICKET_COLORS: CodeTable = {
  TICKETED: DONE,
  CHANGED: DONE,
  REFUND: UNDONE,
  REFUNDORCHANGING: UNDONE,
  CANCELLED: OVER,
  VOID: OVER,
};
/** An order in a list shows earlier that something is undone. */
const ORDER_COLORS: CodeTable = {
  ...TICKET_COLORS,
  REFUNDING: UNDONE,
  CHANGING: UNDONE,
  ISSUE_FAILED: UNDONE,
};

/** What else there is waits for something. */
export const ticketColor = (status: string) => TICKET_COLORS[status] ?? WAITING;

interface OrderCardProps {
  /** The kind of order. */
  tag?: string;
  /** Its number, in words. */
  number: string;
  status?: string;
  statusText?: string;
  /** By when an unpaid order has to be paid. */
  payBefore?: number;
  /** Loads the list, which then shows what became of the order. */
  onTimeUp: () => void;
  onPress: () => void;
  children: ReactNode;
  buttons: ReactNode;
}

/** An order in a list. All of it but the buttons opens it. */
export const OrderCard = ({
  tag,
  number,
  status = '',
  statusText,
  payBefore,
  onTimeUp,
  onPress,
  children,
  buttons,
}: OrderCardProps) => (
  <View style={styles.card}>
    <PressArea onPress={onPress}>
      <OrderHead tag={tag ? <FlightOrderTag>{tag}</FlightOrderTag> : null} title={number}>
        <Text style={[styles.status, { color: ORDER_COLORS[status] ?? WAITING }]}>{statusText}</Text>
      </OrderHead>
      {status === 'BOOKED' && payBefore ? <PayTip until={payBefore} onEnd={onTimeUp} /> : null}
      <View style={styles.content}>{children}</View>
    </PressArea>
    {buttons}
  </View>
);

interface FlightLinesProps {
  flightNo?: string;
  from?: string;
  to?: string;
  /** Date and time. */
  departTime?: string;
  arrivalTime?: string;
  /** Without weight, where something else is what was bought. */
  isMinor?: boolean;
}

const minuteOf = (moment: string) => moment.slice(0, 16).replace('T', ' ');

/** A flight of an order: where it goes, and when. */
export function FlightLines({
  flightNo,
  from,
  to,
  departTime = '',
  arrivalTime = '',
  isMinor,
}: FlightLinesProps) {
  const { formatMessage } = useIntl();
  const isSameDay = departTime.slice(0, 10) === arrivalTime.slice(0, 10);
  const times = {
    from: minuteOf(departTime),
    to: minuteOf(arrivalTime).slice(isSameDay ? 11 : 0),
  };
  return (
    <View>
      <Text style={isMinor ? styles.minor : styles.flight}>{`${flightNo} ${from} - ${to}`}</Text>
      {times.from && times.to ? (
        <Text style={styles.minor}>
          {formatMessage({ id: 'tickets.order.times', defaultMessage: '{from}至{to}' }, times)}
        </Text>
      ) : null}
    </View>
  );
}

/** What the whole order costs. */
export const OrderPrice = ({ price }: { price?: number }) => (
  <FormatFee fee={price} size={18} bold style={styles.price} />
);

/** The moment of a text without a time zone, which means the phone's. */
export const toMoment = (text?: string) => (text ? parseISO(text).getTime() : undefined);

const styles = createStyle({
  card: { marginBottom: 8, borderRadius: '$radius_common', backgroundColor: '$white', overflow: 'hidden' },
  status: { fontSize: 14, lineHeight: 20 },
  content: { gap: 8, paddingHorizontal: 12, paddingTop: 12, paddingBottom: 8 },
  flight: { text: 'title' },
  price: { alignSelf: 'flex-end' },
  minor: { text: 'hint', lineHeight: 16 },
});
