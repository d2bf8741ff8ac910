/*
 * Draws one found ticket with its flight, price and current seat, and offers the next step for it.
 * The ticket's status and seat choose the wording of the button, while `canCki` decides whether
 * there is a button at all. Without it, the message that came with the ticket takes the button's
 * place. The card keeps no state and leaves opening to `onOpen`.
 */
import { Text, View } from 'react-native';
import { Section } from '@/components/page/section';
import { FlightLines, OrderPrice } from '@/components/ticket-order/order-card';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import type { CheckInTicket } from '@/services/types/flight/check-in';
import { createStyle } from '@/utils/theme';

/** A ticket that was found, with a button for its seat. */
export function TicketCard({ ticket, onOpen }: { ticket: CheckInTicket; onOpen: () => void }) {
  const { formatMessage } = useIntl();
  const { ticketNo = '', seatNo, status, canCki, msg, ticketPrice, flightInfo } = ticket;
  // The status is tested before the seat, because a checked-in ticket can have a seat too and
  // would otherwise offer to change it. A ticket with seat 12A that isn't checked in gets the
  // label for changing, and one without a seat the label for choosing.
  const action =
    status === 'CHECKED IN'
      ? formatMessage({ id: 'tickets.checkIn.details', defaultMessage: '值机详情' })
      : seatNo
        ? formatMessage({ id: 'tickets.checkIn.changeSeat', defaultMessage: '调整座位' })
        : formatMessage({ id: 'tickets.checkIn.chooseSeat', defaultMessage: '值机选座' });
  return (
    <Section
      title={formatMessage(
        { id: 'tickets.detail.ticketNo', defaultMessage: '客票号：{ticketNo}' },
        { ticketNo },
      )}
      aside={
        seatNo ? (
          <FormattedMessage
            id="tickets.checkIn.currentSeat"
            defaultMessage="当前座位 {seat}"
            values={{ seat: <Text style={styles.seatNo}>{seatNo}</Text> }}
            style={styles.seat}
          />
        ) : null
      }
    >
      <FlightLines
        flightNo={flightInfo?.flightNo}
        from={flightInfo?.orgAirport?.cityName}
        to={flightInfo?.dstAirport?.cityName}
        departTime={momentOf(flightInfo?.departDate, flightInfo?.departTime)}
        arrivalTime={momentOf(flightInfo?.arrivalDate, flightInfo?.arrivalTime)}
        isForCheckIn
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
    </Section>
  );
}

/**
 * Keeps the first ten characters of the date, which drops a time attached to it, and appends the
 * separate time. If one part is missing, `trim` removes the leftover space, and if both are, the
 * result is an empty string.
 */
const momentOf = (date = '', time = '') => `${date.slice(0, 10)} ${time}`.trim();

/**
 * `flex: 1` lets a long reason wrap in the space beside the price instead of pushing it aside.
 */
const styles = createStyle({
  seat: { text: 'hint', marginLeft: 'auto' },
  seatNo: { color: '$primaryColor' },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  button: { minWidth: 104 },
  reason: { text: 'small', flex: 1, color: '$noticeText', textAlign: 'right' },
});
