import { Text, View } from 'react-native';
import { FormattedMessage } from '@/i18n/intl';
import { createStyle } from '@/utils/theme';
import { clockOf, daysOnTheWay, lastLegOf, placeOf, type ShownFlight } from '../journey';
import { JourneyWay } from '../journey-way';

interface FlightTimesProps {
  info: ShownFlight;
  /** Names the cities beside their airports. */
  showsCities?: boolean;
}

/** When and where a journey begins and ends, with what lies between. */
export function FlightTimes({ info, showsCities }: FlightTimesProps) {
  const last = lastLegOf(info);
  const days = daysOnTheWay(info);
  const place = ({ cityName, airportName }: ShownFlight['orgAirport'] = {}, terminal?: string) =>
    placeOf({ cityName: showsCities ? cityName : undefined, airportName }, terminal);
  return (
    <View style={styles.times}>
      <View style={styles.end}>
        <Text style={styles.clock}>{clockOf(info.departTime)}</Text>
        <Text style={styles.place}>{place(info.orgAirport, info.depTerminal)}</Text>
      </View>
      <JourneyWay journey={info} style={styles.way} />
      <View style={styles.end}>
        <View style={styles.arrival}>
          <Text style={styles.clock}>{clockOf(last.arrivalTime)}</Text>
          {days ? (
            <FormattedMessage
              id="flights.detail.daysLater"
              defaultMessage="+{days}天"
              values={{ days }}
              style={styles.days}
            />
          ) : null}
        </View>
        <Text style={[styles.place, styles.toTheRight]}>{place(last.dstAirport, last.arrTerminal)}</Text>
      </View>
    </View>
  );
}

const styles = createStyle({
  times: { flexDirection: 'row', alignItems: 'flex-start', gap: 6 },
  end: { flex: 1 },
  arrival: { flexDirection: 'row', justifyContent: 'flex-end' },
  clock: { text: 'display' },
  days: { text: 'tiny', color: '$primaryColorRed' },
  place: { text: 'note', lineHeight: 16 },
  toTheRight: { textAlign: 'right' },
  way: { width: 84 },
});
