import { Text, View } from 'react-native';
import { FormattedMessage } from '@/i18n/intl';
import { createStyle } from '@/utils/theme';
import { clockOf, daysOnTheWay, joinedPlaceOf, lastLegOf, placeOf, type ShownFlight } from '../journey';
import { JourneyWay } from '../journey-way';

interface FlightTimesProps {
  info: ShownFlight;
  /** Names the cities, too: in one with their airports, or above them, as flights for an exchange have it. */
  cities?: 'joined' | 'above';
  /** Leaves out how many days the journey takes, where that stands beside it. */
  withoutDays?: boolean;
}

function placeNames(
  place: ShownFlight['orgAirport'] = {},
  terminal?: string,
  cities?: FlightTimesProps['cities'],
) {
  const { cityName, airportName } = place;
  return cities === 'joined'
    ? placeOf({ airportName: joinedPlaceOf(place) }, terminal)
    : [cities && cityName, placeOf({ airportName }, terminal)].filter(Boolean).join('\n');
}

/** When and where a journey begins and ends, with what lies between. */
export function FlightTimes({ info, cities, withoutDays }: FlightTimesProps) {
  const last = lastLegOf(info);
  const days = withoutDays ? 0 : daysOnTheWay(info);
  const isForExchange = cities === 'above';
  return (
    <View style={styles.times}>
      <View style={styles.end}>
        <Text style={styles.clock}>{clockOf(info.departTime)}</Text>
        <Text style={styles.place}>{placeNames(info.orgAirport, info.depTerminal, cities)}</Text>
      </View>
      <JourneyWay
        journey={info}
        isNamedBelow={isForExchange}
        hasClock={isForExchange}
        namesCity={isForExchange}
        namesTerminal={!cities}
        style={styles.way}
      />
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
        <Text style={[styles.place, styles.toTheRight]}>
          {placeNames(last.dstAirport, last.arrTerminal, cities)}
        </Text>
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
