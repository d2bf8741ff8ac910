import { Text, View } from 'react-native';
import type { ChosenPassenger } from '@/components/flight/booking-records';
import { DirectionLegs } from '@/components/flight/direction-legs';
import { useFlightBooking } from '@/components/flight/flight-context';
import { savedPassengerName } from '@/components/flight/passenger-name';
import { useBookedDirections } from '@/components/flight/use-booked-directions';
import type { FlightBrand, FlightJourney } from '@/services/types/flight/search';
import { createStyle } from '@/utils/theme';
import { extrasStyles } from './extras-styles';

interface TripSummaryProps {
  /** Returns a passenger's extras on a flight and their price, or undefined to hide the passenger. */
  describe: (
    passenger: ChosenPassenger,
    leg: FlightJourney,
    fare?: FlightBrand,
  ) => { text: string; amount: string } | undefined;
}

/** Lists each flight's passengers with their extras. */
export function TripSummary({ describe }: TripSummaryProps) {
  const { passengers = [] } = useFlightBooking().order;
  const directions = useBookedDirections();
  return (
    <View style={extrasStyles.panel}>
      {directions.map(({ direction, legs, fares }) => (
        <DirectionLegs key={direction} legs={legs} direction={directions.length > 1 ? direction : undefined}>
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
        </DirectionLegs>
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
