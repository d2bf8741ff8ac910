import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { passengerNameOf } from '@/components/flight/passenger-name';
import { Section } from '@/components/page/section';
import { useIntl } from '@/i18n/intl';
import type { OrderJourney, OrderPassenger } from '@/services/types/flight/orders';
import { createStyle } from '@/utils/theme';
import { TicketInfo } from './ticket-info';

interface RefundInfoSectionProps {
  /** "退票信息" when absent. */
  title?: string;
  passengers?: OrderPassenger[];
  goJourneys?: OrderJourney[];
  backJourneys?: OrderJourney[];
  /** Without one nothing is given back yet. */
  refundId?: string;
  /** Puts the number of each passenger's document beside the name. */
  namesDocuments?: boolean;
  /** In place of a passenger's tickets. */
  children?: (passenger: OrderPassenger) => ReactNode;
}

/** Whose tickets are given back, and for which flights. */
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
        <View
          key={passenger.passengerInfo.passengerId ?? index}
          style={[styles.passenger, index > 0 && styles.later]}
        >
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
  later: { paddingTop: 12, borderTopWidth: 0.5, borderColor: '$colorBorder' },
  name: { text: 'body' },
});
