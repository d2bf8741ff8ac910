import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { passengerNameOf } from '@/components/flight/passenger-name';
import { DashedLine } from '@/components/layout/dashed-line';
import { Section } from '@/components/page/section';
import { useIntl } from '@/i18n/intl';
import type { OrderJourney, OrderPassenger } from '@/services/types/flight/orders';
import { createStyle } from '@/utils/theme';
import { TicketInfo } from './ticket-info';

interface RefundInfoSectionProps {
  /** Defaults to "退票信息". */
  title?: string;
  passengers?: OrderPassenger[];
  goJourneys?: OrderJourney[];
  backJourneys?: OrderJourney[];
  /** Undefined before the refund was requested. */
  refundId?: string;
  /** Shows each passenger's document number beside the name. */
  namesDocuments?: boolean;
  /** Replaces a passenger's tickets. */
  children?: (passenger: OrderPassenger) => ReactNode;
}

/** The passengers whose tickets are refunded, with their flights. */
export function RefundInfoSection({
  title,
  passengers = [],
  refundId,
  namesDocuments,
  goJourneys = [],
  backJourneys = [],
  children = ({ tickets }) => (
    <TicketInfo
      goJourneys={goJourneys}
      backJourneys={backJourneys}
      tickets={tickets}
      isRefundable={!refundId}
    />
  ),
}: RefundInfoSectionProps) {
  const { formatMessage } = useIntl();
  const shown = refundId
    ? passengers.filter(({ tickets = [] }) => tickets.some(ticket => String(ticket.refundId) === refundId))
    : passengers;
  return (
    <Section title={title ?? formatMessage({ id: 'tickets.refund.info', defaultMessage: '退票信息' })}>
      {shown.map((passenger, index) => (
        <View key={passenger.passengerInfo.passengerId ?? index} style={styles.passenger}>
          {index > 0 ? <DashedLine style={styles.cut} /> : null}
          <Text style={styles.name}>
            {formatMessage(
              { id: 'tickets.refund.passenger', defaultMessage: '乘机人：{name}' },
              { name: passengerNameOf(passenger.passengerInfo) },
            )}
            {namesDocuments ? ` ${passenger.passengerInfo.documentInfo?.docId ?? ''}` : null}
          </Text>
          {children(passenger)}
        </View>
      ))}
    </Section>
  );
}

const styles = createStyle({
  passenger: { gap: 8 },
  cut: { marginHorizontal: -12 },
  name: { text: 'body' },
});
