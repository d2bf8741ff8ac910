import { Text, View } from 'react-native';
import { SeatIcon } from '@/components/flight/seat-map/seat-icon';
import { useIntl } from '@/i18n/intl';
import { createStyle } from '@/utils/theme';
import { describeFlight, type NamedTicket } from '../check-in-ticket';

interface FlightHeaderProps {
  ticket: NamedTicket;
  picked: string;
}

/** The flight, the passenger and the seat. */
export function FlightHeader({ ticket, picked }: FlightHeaderProps) {
  const { formatMessage } = useIntl();
  const { guestName, seatNo, flightInfo } = ticket;
  const { date, route } = describeFlight(flightInfo);
  const time = flightInfo?.departTime ?? '';
  return (
    <View style={styles.header}>
      <View style={styles.flight}>
        <View style={styles.line}>
          <Text style={styles.fact}>{date}</Text>
          <Text style={styles.fact}>{route}</Text>
          <Text style={styles.fact}>
            {formatMessage({ id: 'tickets.seat.departs', defaultMessage: '{time}起飞' }, { time })}
          </Text>
        </View>
        <Text numberOfLines={1} style={styles.name}>
          {guestName}
        </Text>
      </View>
      <View style={styles.seat}>
        <View style={styles.chosen}>
          <SeatIcon status="chosen" size={22} />
          <Text accessibilityLiveRegion="polite" style={styles.number}>
            {picked || seatNo}
          </Text>
        </View>
        {seatNo ? (
          <Text style={styles.last}>
            {formatMessage(
              { id: 'tickets.seat.last', defaultMessage: '上次已选座位 {seat}' },
              { seat: seatNo },
            )}
          </Text>
        ) : null}
      </View>
    </View>
  );
}

const styles = createStyle({
  header: { flexDirection: 'row', alignItems: 'center', minHeight: 68, backgroundColor: '$white' },
  flight: { flex: 1, gap: 4, paddingHorizontal: 12, paddingVertical: 8 },
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
  fact: { text: 'small' },
  name: { text: 'heading', lineHeight: 22 },
  seat: {
    minWidth: 100,
    minHeight: 44,
    paddingHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    borderLeftWidth: 0.5,
    borderColor: '$colorBorder',
  },
  chosen: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 22 },
  number: { text: 'heading', color: '$statusFinish' },
  last: { text: 'hint', lineHeight: 16, textAlign: 'center' },
});
