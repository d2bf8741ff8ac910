import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { minuteText } from '@/utils/date-texts';
import { createStyle } from '@/utils/theme';
import { OrderHead, PayTip } from '../order/order-head';
import { Section } from '../page/section';
import { type StateInfo, StateText } from '../page/state';
import { FormatFee } from '../price/format-fee';
import { FlightOrderTag } from './flight-order-tag';

interface OrderCardProps {
  /** Type of the order. */
  tag?: string;
  /** Label with the order's number. */
  number: string;
  state?: StateInfo;
  /** Payment deadline. Only for unpaid orders. */
  payBefore?: number;
  /** Called at the deadline. Should refetch the list. */
  onTimeUp: () => void;
  onPress: () => void;
  children: ReactNode;
  buttons: ReactNode;
}

/** Pressable card of an order in a list. */
export const OrderCard = ({
  tag,
  number,
  state,
  payBefore,
  onTimeUp,
  onPress,
  children,
  buttons,
}: OrderCardProps) => (
  <Section isFull style={styles.card}>
    <PressArea onPress={onPress}>
      <OrderHead tag={tag ? <FlightOrderTag>{tag}</FlightOrderTag> : null} title={number}>
        <StateText state={state} />
      </OrderHead>
      {payBefore ? <PayTip until={payBefore} onEnd={onTimeUp} /> : null}
      <View style={styles.content}>{children}</View>
    </PressArea>
    {buttons}
  </Section>
);

interface FlightLinesProps {
  flightNo?: string;
  from?: string;
  to?: string;
  /** Date and time. */
  departTime?: string;
  arrivalTime?: string;
  /** For check-in: always shows the date of arrival. */
  isForCheckIn?: boolean;
  /** Less prominent, for orders of extras. */
  isSecondary?: boolean;
}

/** Number, places and times of a flight in an order. */
export function FlightLines({
  flightNo,
  from,
  to,
  departTime = '',
  arrivalTime = '',
  isForCheckIn,
  isSecondary,
}: FlightLinesProps) {
  const { formatMessage } = useIntl();
  const isSameDay = departTime.slice(0, 10) === arrivalTime.slice(0, 10);
  const times = {
    from: minuteText(departTime),
    to: isSameDay && !isForCheckIn ? arrivalTime.slice(11, 16) : minuteText(arrivalTime),
  };
  const places =
    isForCheckIn && from && to
      ? formatMessage({ id: 'tickets.checkIn.route', defaultMessage: '{from} -{to}' }, { from, to })
      : [from, to].filter(Boolean).join(' - ');
  return (
    <View>
      <Text style={isSecondary ? styles.minor : styles.flight}>
        {[flightNo, places].filter(Boolean).join(' ')}
      </Text>
      {times.from && times.to ? (
        <Text style={styles.minor}>
          {isForCheckIn
            ? formatMessage({ id: 'tickets.order.moments', defaultMessage: '{from} 至 {to}' }, times)
            : formatMessage({ id: 'tickets.order.times', defaultMessage: '{from}至{to}' }, times)}
        </Text>
      ) : null}
    </View>
  );
}

export const OrderPrice = ({ price }: { price?: number }) => (
  <FormatFee fee={price} size={18} bold style={styles.price} />
);

const styles = createStyle({
  card: { marginBottom: 8 },
  content: { gap: 8, paddingHorizontal: 12, paddingTop: 12, paddingBottom: 8 },
  flight: { text: 'title' },
  price: { alignSelf: 'flex-end' },
  minor: { text: 'hint', lineHeight: 16 },
});
