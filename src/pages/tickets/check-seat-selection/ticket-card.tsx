import { Text, View } from 'react-native';
import { FlightLines, OrderPrice } from '@/components/ticket-order/order-card';
import { useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import type { CheckInTicket } from '@/services/types/flight/check-in';
import { createStyle } from '@/utils/theme';

/** A ticket that was found, with the way to its seat. */
export function TicketCard({ ticket, onOpen }: { ticket: CheckInTicket; onOpen: () => void }) {
  const { formatMessage } = useIntl();
  const { ticketNo = '', seatNo, status, canCki, msg, ticketPrice, flightInfo } = ticket;
  const action =
    status === 'CHECKED IN'
      ? formatMessage({ id: 'tickets.checkIn.details', defaultMessage: '值机详情' })
      : seatNo
        ? formatMessage({ id: 'tickets.checkIn.changeSeat', defaultMessage: '调整座位' })
        : formatMessage({ id: 'tickets.checkIn.chooseSeat', defaultMessage: '值机选座' });
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <Text style={styles.number}>
          {formatMessage(
            { id: 'tickets.detail.ticketNo', defaultMessage: '客票号：{ticketNo}' },
            { ticketNo },
          )}
        </Text>
        {seatNo ? (
          <Text style={styles.seat}>
            {formatMessage(
              { id: 'tickets.checkIn.currentSeat', defaultMessage: '当前座位 {seat}' },
              { seat: seatNo },
            )}
          </Text>
        ) : null}
      </View>
      <View style={styles.content}>
        <FlightLines
          flightNo={flightInfo?.flightNo}
          from={flightInfo?.orgAirport?.cityName}
          to={flightInfo?.dstAirport?.cityName}
          departTime={momentOf(flightInfo?.departDate, flightInfo?.departTime)}
          arrivalTime={momentOf(flightInfo?.arrivalDate, flightInfo?.arrivalTime)}
        />
        <View style={styles.foot}>
          <OrderPrice price={ticketPrice} />
          {canCki ? (
            <Button type="primary" capsule onPress={onOpen} style={styles.button}>
              {action}
            </Button>
          ) : (
            <Text style={styles.reason}>{msg}</Text>
          )}
        </View>
      </View>
    </View>
  );
}

const momentOf = (date = '', time = '') => `${date.slice(0, 10)} ${time}`.trim();

const styles = createStyle({
  card: { borderRadius: '$radius_common', backgroundColor: '$white' },
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: 4,
    marginHorizontal: 12,
    paddingVertical: 12,
    borderBottomWidth: 0.5,
    borderColor: '$colorBorder',
  },
  number: { text: 'body' },
  seat: { text: 'title', color: '$primaryColor' },
  content: { gap: 12, padding: 12 },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  button: { minWidth: 104, height: 36, paddingHorizontal: 16 },
  reason: { text: 'small', flex: 1, color: '$statusBasic', textAlign: 'right' },
});
