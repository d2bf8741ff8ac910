import { useState } from 'react';
import { Text, View } from 'react-native';
import { SeatIcon } from '@/components/flight/seat-map/seat-icon';
import { useIntl } from '@/i18n/intl';
import { fetchSegList } from '@/services/flight/flight';
import { ignoreRequestError } from '@/services/ignore-request-error';
import { quietly } from '@/services/quietly';
import { useAppReturn } from '@/utils/hooks/use-refetch';
import { createStyle } from '@/utils/theme';
import { describeFlight, type NamedTicket } from '../check-in-ticket';

interface FlightHeaderProps {
  ticket: NamedTicket;
  picked: string;
}

/** Finds the flight again, because its time can change. */
async function findFlight({ guestName: name = '', ticketNo: idNo = '', flightInfo }: NamedTicket) {
  const flightNo = flightInfo?.flightNo?.replace(/\D/g, '');
  const { data } = await fetchSegList({ name, idType: 'TN', idNo, flightNo });
  return data?.tickets?.find(found => found.flightInfo?.flightNo === flightInfo?.flightNo)?.flightInfo;
}

/** The flight, the passenger and the seat. */
export function FlightHeader({ ticket, picked }: FlightHeaderProps) {
  const { formatMessage } = useIntl();
  const { guestName, seatNo } = ticket;
  const [flightInfo, setFlightInfo] = useState(ticket.flightInfo);
  useAppReturn(() => {
    quietly(() => findFlight(ticket))
      .then(found => found && setFlightInfo(found))
      .catch(ignoreRequestError);
  });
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
