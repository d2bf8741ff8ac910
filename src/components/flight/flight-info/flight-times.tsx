import { Text, View } from 'react-native';
import { FormattedMessage } from '@/i18n/intl';
import { textColumn } from '@/kit/inert';
import { createStyle } from '@/utils/theme';
import { arrivalDayMark, clockOf, joinedPlaceOf, lastLegOf, placeOf, type ShownFlight } from '../journey';
import { JourneyPath } from '../journey-path';

interface FlightTimesProps {
  info: ShownFlight;
  /** Also shows the cities: before the airports, or above them as for flights of an exchange. */
  cities?: 'joined' | 'above';
  /** Hides the "+1天" of an arrival on a later day. */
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

/** Times and airports of a journey, with its duration and stops in between. */
export function FlightTimes({ info, cities, withoutDays }: FlightTimesProps) {
  const last = lastLegOf(info);
  const days = withoutDays ? '' : arrivalDayMark(info);
  const isForExchange = cities === 'above';
  return (
    <View style={styles.times}>
      <View {...textColumn} style={styles.end}>
        <Text maxFontSizeMultiplier={1.3} style={styles.clock}>
          {clockOf(info.departTime)}
        </Text>
        <Text style={styles.place}>{placeNames(info.orgAirport, info.depTerminal, cities)}</Text>
      </View>
      <JourneyPath
        journey={info}
        showsTypeBelow={isForExchange}
        hasClock={isForExchange}
        showsCity={isForExchange}
        showsTerminal={!cities}
        style={styles.path}
      />
      <View {...textColumn} style={styles.end}>
        <View style={styles.arrival}>
          <Text maxFontSizeMultiplier={1.3} style={styles.clock}>
            {clockOf(last.arrivalTime)}
          </Text>
          {days ? (
            <FormattedMessage
              id="flights.detail.daysLater"
              defaultMessage="{days}天"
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
  arrival: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end' },
  clock: { text: 'display' },
  days: { text: 'tiny', color: '$primaryColorRed' },
  place: { text: 'note', lineHeight: 16 },
  toTheRight: { textAlign: 'right' },
  path: { width: 84 },
});
