import { Text, View } from 'react-native';
import { legName } from '@/components/extras/leg-name';
import type { ChosenPassenger } from '@/components/flight/booking-records';
import { monthDayText } from '@/components/flight/date-texts';
import { useFlightBooking } from '@/components/flight/flight-context';
import { useWays } from '@/components/flight/use-ways';
import { passengerName } from '@/components/travellers/passenger-offer';
import { FormattedMessage } from '@/i18n/intl';
import type { FlightBrand, FlightJourney } from '@/services/types/flight/search';
import { createStyle } from '@/utils/theme';
import { extrasStyles } from './extras-styles';
import { WayHeading } from './way-heading';

interface TripSummaryProps {
  /** What a passenger has on a flight, and what it costs. Nothing for who isn't listed. */
  describe: (
    passenger: ChosenPassenger,
    leg: FlightJourney,
    fare?: FlightBrand,
  ) => { text: string; amount: string } | undefined;
}

/** Who has what on which flight. */
export function TripSummary({ describe }: TripSummaryProps) {
  const { passengers = [] } = useFlightBooking().fillinOrderCommonData;
  const ways = useWays();
  return (
    <View style={extrasStyles.panel}>
      {ways.map(({ direction, legs, fares }) => (
        <View key={direction} style={styles.way}>
          {ways.length > 1 ? <WayHeading direction={direction} from={legs[0]} to={legs.at(-1)} /> : null}
          {legs.map((leg, index) => (
            <View key={leg.flightInfoKey} style={styles.leg}>
              <Text style={styles.flight}>
                {legs.length > 1 ? (
                  <FormattedMessage
                    id="flights.extras.leg"
                    defaultMessage="{leg}："
                    values={{ leg: legName(index) }}
                  />
                ) : null}
                {monthDayText(leg.departDate)} {leg.orgAirport.cityName}-{leg.dstAirport.cityName}{' '}
                <FormattedMessage
                  id="flights.extras.departs"
                  defaultMessage="{time}起飞"
                  values={{ time: leg.departTime }}
                />
              </Text>
              {passengers.map(passenger => {
                const line = describe(passenger, leg, fares[index]);
                return line ? (
                  <View key={passenger.id} style={styles.line}>
                    <View style={styles.words}>
                      <Text numberOfLines={1} style={styles.name}>
                        {passengerName(passenger)}
                      </Text>
                      <Text numberOfLines={1} style={styles.text}>
                        {line.text}
                      </Text>
                    </View>
                    <Text style={styles.amount}>{line.amount}</Text>
                  </View>
                ) : null;
              })}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = createStyle({
  way: { gap: 8 },
  leg: { gap: 8 },
  flight: { color: '$colorBtnText', fontSize: 12, lineHeight: 18 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
  name: { color: '$colorText', fontSize: 14, lineHeight: 20 },
  text: { color: '$colorTextNote', fontSize: 12, lineHeight: 18 },
  amount: { color: '$colorText', fontSize: 14, lineHeight: 20 },
});
