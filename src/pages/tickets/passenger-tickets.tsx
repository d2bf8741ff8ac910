import { Text, View } from 'react-native';
import { Icon } from '@/components/icon/icon';
import { Copy } from '@/components/page/section';
import { StateText } from '@/components/page/state';
import { ticketFor } from '@/components/ticket-order/order-trip';
import { TICKET_STATES } from '@/components/ticket-order/ticket-states';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import type { OrderJourney, OrderPassenger, OrderTicket } from '@/services/types/flight/orders';
import { createStyle } from '@/utils/theme';
import { PassengerIdentity } from './passenger-identity';

interface PassengerTicketsProps {
  journey: OrderJourney;
  passengers: OrderPassenger[];
}

/** The passengers of a flight, with their tickets. */
export const PassengerTickets = ({ journey, passengers }: PassengerTicketsProps) => (
  <View style={styles.passengers}>
    <FormattedMessage id="flights.passengers.title" defaultMessage="乘机人" style={styles.title} />
    {passengers.map((passenger, index) => (
      <PassengerTicket
        key={passenger.passengerInfo.passengerId ?? index}
        passengerInfo={passenger.passengerInfo}
        ticket={ticketFor(passenger, journey)}
      />
    ))}
  </View>
);

interface PassengerTicketProps extends Pick<OrderPassenger, 'passengerInfo'> {
  ticket?: OrderTicket;
}

function PassengerTicket({ passengerInfo, ticket }: PassengerTicketProps) {
  const { formatMessage } = useIntl();
  const ticketNo = ticket?.ticketNo;
  return (
    <View style={styles.card}>
      <PassengerIdentity passengerInfo={passengerInfo}>
        {ticketNo ? (
          <View style={styles.atTheEnd}>
            <Button
              type="primary"
              size="small"
              capsule
              onPress={() => NavigationService.navigate('XCDoc', { ticketNo })}
            >
              {formatMessage({ id: 'tickets.detail.itinerary', defaultMessage: '开具电子行程单' })}
            </Button>
          </View>
        ) : null}
      </PassengerIdentity>
      {ticketNo ? (
        <View style={styles.line}>
          <Text style={styles.text}>
            {formatMessage(
              { id: 'tickets.detail.ticketNo', defaultMessage: '客票号：{ticketNo}' },
              { ticketNo },
            )}
          </Text>
          <Copy isSmall text={ticketNo} />
          <View style={styles.atTheEnd}>
            <Status ticket={ticket} />
          </View>
        </View>
      ) : null}
      <Text style={styles.text}>{useBaggage(ticket)}</Text>
    </View>
  );
}

/** The status of a ticket, with a link to its refund if there is one. */
function Status({ ticket: { status, itemId, refundId } }: { ticket: OrderTicket }) {
  if (!status) return null;
  const state = <StateText isSmall state={TICKET_STATES[status]} />;
  if (!refundId || !['REFUND', 'REFUNDING'].includes(status)) return state;
  return (
    <PressArea
      hitSlop={8}
      onPress={() => NavigationService.navigate('RefundTicketDetail', { refundId, itemId })}
      style={styles.refund}
    >
      {state}
      <Icon type="icon-right" size={12} style={styles.arrow} />
    </PressArea>
  );
}

function useBaggage({ checkedBaggage: { bagUnit = 'PC', unit, quantity } = {} }: Partial<OrderTicket> = {}) {
  const { formatMessage } = useIntl();
  const amount = (bagUnit === 'KG' ? unit : quantity) ?? 0;
  if (amount <= 0) {
    return formatMessage({ id: 'tickets.detail.noBaggage', defaultMessage: '无随舱免费托运行李' });
  }
  return bagUnit === 'KG'
    ? formatMessage(
        { id: 'tickets.detail.baggageKilos', defaultMessage: '随舱免费托运行李 {amount}KG' },
        { amount },
      )
    : formatMessage(
        { id: 'tickets.detail.baggagePieces', defaultMessage: '随舱免费托运行李 {amount}件' },
        { amount },
      );
}

const styles = createStyle({
  passengers: { gap: 8 },
  title: { text: 'title' },
  card: { gap: 4, padding: 12, borderRadius: '$radius_common', backgroundColor: '$panelBackground' },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 4 },
  atTheEnd: { marginLeft: 'auto' },
  text: { text: 'note' },
  refund: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  arrow: { color: '$colorIconAssist' },
});
