import { Text, View } from 'react-native';
import { useFlightBooking } from '@/components/flight/flight-context';
import { getWeekDate, transparentTime } from '@/components/flight/flight-dates';
import { flightNameOf, terminalOf } from '@/components/flight/journey';
import { CommonImageBackground } from '@/components/image/common-image-background';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import type { FlightJourney } from '@/services/types/flight/search';
import { createStyle } from '@/utils/theme';
import { useDetailParams } from './detail-params';

/** One flight of a connection, with the fare that was chosen for it. */
export function TransferLegCard({ index, ...leg }: FlightJourney & { index: number }) {
  const { getCurrency } = useIntl();
  const { brands } = useFlightBooking();
  const { voyageType } = useDetailParams();
  const fare = (voyageType === 'go' ? brands.goBrand : brands.backBrand)[index];
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <CommonImageBackground source={require('@/images/flight-detail/Rectangle.png')} style={styles.badge}>
          <Text style={styles.number}>{index + 1}</Text>
        </CommonImageBackground>
        <Text numberOfLines={1} style={styles.flight}>
          {flightNameOf(leg)}
        </Text>
        {fare ? (
          <View style={styles.fare}>
            <Text numberOfLines={1} style={styles.fareName}>
              {fare.brandInfo?.brandName}
            </Text>
            <Text style={styles.price}>
              {getCurrency()}
              {fare.isInter ? fare.priceIncludeTax : fare.salePrices?.[0]?.price}
            </Text>
          </View>
        ) : (
          <FormattedMessage
            id="flights.detail.chooseClass"
            defaultMessage="请选择舱位"
            style={styles.missing}
          />
        )}
      </View>
      <View style={styles.times}>
        <View style={styles.track}>
          <View style={styles.dot} />
          <View style={styles.line} />
          <View style={styles.dot} />
        </View>
        <View style={styles.stops}>
          <Stop
            time={leg.departTime}
            date={leg.departDate}
            place={leg.orgAirport}
            terminal={leg.depTerminal}
          />
          <FormattedMessage
            id="flights.detail.about"
            defaultMessage="约{time}"
            values={{ time: transparentTime(leg.flightTime ?? 0) }}
            style={styles.duration}
          />
          <Stop
            isArrival
            time={leg.arrivalTime}
            date={leg.arrivalDate}
            place={leg.dstAirport}
            terminal={leg.arrTerminal}
          />
        </View>
      </View>
    </View>
  );
}

interface StopProps {
  time: string;
  date: string;
  place: FlightJourney['orgAirport'];
  terminal?: string;
  isArrival?: boolean;
}

const Stop = ({ time, date, place, terminal, isArrival }: StopProps) => (
  <View>
    <View style={styles.moment}>
      <Text style={styles.time}>{time}</Text>
      <Text style={[styles.date, isArrival && styles.arrivalDate]}>
        {date} {getWeekDate(date)}
      </Text>
    </View>
    <Text style={styles.place}>
      {place.cityName} {place.airportName} {terminalOf(terminal)}
    </Text>
  </View>
);

const styles = createStyle({
  card: { flex: 1, padding: 12, borderRadius: 12, backgroundColor: '$white' },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  badge: { alignItems: 'center', justifyContent: 'center', width: 22, height: 18 },
  number: { fontSize: 12, fontWeight: '500', lineHeight: 18, color: '$white' },
  flight: { flexShrink: 1, marginRight: 'auto', fontSize: 13, lineHeight: 20, color: '$colorText' },
  fare: { flexDirection: 'row', alignItems: 'baseline', flexShrink: 1, gap: 4 },
  fareName: { flexShrink: 1, fontSize: 12, lineHeight: 20, color: '#EC008C' },
  price: { fontSize: 14, fontWeight: '500', lineHeight: 20, color: '#EC008C' },
  missing: { fontSize: 12, lineHeight: 20, color: '$colorTextNote' },
  times: { flexDirection: 'row', gap: 10, marginTop: 10 },
  track: { alignItems: 'center', paddingTop: 7, paddingBottom: 25 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: '$colorBtnBorder' },
  line: { flex: 1, width: 1, backgroundColor: '$colorBorder' },
  stops: { flex: 1 },
  moment: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  time: { fontSize: 16, fontWeight: '500', lineHeight: 20, color: '$colorText' },
  date: { fontSize: 11, color: '$colorTextNote' },
  arrivalDate: { color: '#EC008C' },
  place: { fontSize: 12, lineHeight: 18, color: '$colorBtnText' },
  duration: { marginVertical: 4, fontSize: 11, lineHeight: 16, color: '$colorTextNote' },
});
