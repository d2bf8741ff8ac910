import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { FormattedMessage } from '@/i18n/intl';
import type { Direction } from '@/services/types/flight/search';
import { monthDayText } from '@/utils/date-texts';
import { createStyle } from '@/utils/theme';
import { legName } from '../extras/leg-name';
import { DirectionHeading } from './direction-heading';
import { clockOf, type ShownFlight } from './journey';

interface DirectionLegsProps<Leg extends ShownFlight> {
  legs: Leg[];
  /** Adds a heading. Only needed for round trips. */
  direction?: Direction;
  /** Renders the content below a leg. */
  children: (leg: Leg, index: number) => ReactNode;
}

/** Lists the flights of one direction. */
export const DirectionLegs = <Leg extends ShownFlight>({
  legs,
  direction,
  children,
}: DirectionLegsProps<Leg>) => (
  <View style={styles.legs}>
    {direction ? <DirectionHeading direction={direction} from={legs[0]} to={legs.at(-1)} /> : null}
    {legs.map((leg, index) => (
      <View key={`${leg.flightNo} ${leg.departTime}`} style={styles.leg}>
        <Text style={styles.flight}>
          {legs.length > 1 ? (
            <FormattedMessage
              id="flights.extras.leg"
              defaultMessage="{leg}："
              values={{ leg: legName(index) }}
            />
          ) : null}
          {monthDayText(leg.departDate || leg.departTime)} {leg.orgAirport.cityName}-{leg.dstAirport.cityName}{' '}
          <FormattedMessage
            id="flights.extras.departs"
            defaultMessage="{time}起飞"
            values={{ time: clockOf(leg.departTime) }}
          />
        </Text>
        {children(leg, index)}
      </View>
    ))}
  </View>
);

const styles = createStyle({
  legs: { gap: 8 },
  leg: { gap: 8 },
  flight: { text: 'note' },
});
