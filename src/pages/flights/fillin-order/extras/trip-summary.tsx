import { Text, View } from 'react-native';
import type { ChosenPassenger } from '@/components/flight/booking-records';
import { useFlightBooking } from '@/components/flight/flight-context';
import { savedPassengerName } from '@/components/flight/passenger-name';
import { useWays } from '@/components/flight/use-ways';
import { WayLegs } from '@/components/flight/way-legs';
import type { FlightBrand, FlightJourney } from '@/services/types/flight/search';
import { createStyle } from '@/utils/theme';
import { extrasStyles } from './extras-styles';

interface TripSummaryProps {
  /** What a passenger has on a flight, and what it costs. Nothing for passengers who aren't listed. */
  describe: (
    passenger: ChosenPassenger,
    leg: FlightJourney,
    fare?: FlightBrand,
  ) => { text: string; amount: string } | undefined;
}

/** Who has what on which flight. */
export function TripSummary({ describe }: TripSummaryProps) {
  const { passengers = [] } = useFlightBooking().order;
  const ways = useWays();
  return (
    <View style={extrasStyles.panel}>
      {ways.map(({ direction, legs, fares }) => (
        <WayLegs key={direction} legs={legs} direction={ways.length > 1 ? direction : undefined}>
          {(leg, index) =>
            passengers.map(passenger => {
              const line = describe(passenger, leg, fares[index]);
              return line ? (
                <View key={passenger.id} style={styles.line}>
                  <View style={styles.words}>
                    <Text numberOfLines={1} style={styles.name}>
                      {savedPassengerName(passenger)}
                    </Text>
                    <Text numberOfLines={1} style={styles.text}>
                      {line.text}
                    </Text>
                  </View>
                  <Text style={styles.amount}>{line.amount}</Text>
                </View>
              ) : null;
            })
          }
        </WayLegs>
      ))}
    </View>
  );
}

const styles = createStyle({
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
  name: { text: 'body' },
  text: { text: 'hint' },
  amount: { text: 'body' },
});
