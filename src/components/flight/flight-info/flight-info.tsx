import { type ColorValue, View } from 'react-native';
import { FormattedMessage } from '@/i18n/intl';
import { createStyle, themes } from '@/utils/theme';
import type { ShownFlight } from '../journey';
import type { ShownFares } from './brand-info';
import { FlightItem } from './flight-item';

interface FlightInfoProps {
  flightStore: { goFlightDetail?: ShownFlight | null; backFlightDetail?: ShownFlight | null };
  brands: ShownFares;
  /** "RT" shows both directions. */
  tripType?: string;
  backgroundColor?: ColorValue;
}

/** Shows the flights and fares of a booking or an order. */
export function FlightInfo({
  flightStore: { goFlightDetail, backFlightDetail },
  brands,
  tripType,
  backgroundColor = themes.$white,
}: FlightInfoProps) {
  const isRoundTrip = tripType === 'RT';
  return (
    <View style={[styles.card, { backgroundColor }]}>
      <View style={styles.badge}>
        <FormattedMessage
          {...(isRoundTrip
            ? { id: 'flights.search.roundTrip', defaultMessage: '往返' }
            : { id: 'flights.search.oneWay', defaultMessage: '单程' })}
          numberOfLines={1}
          maxFontSizeMultiplier={1.3}
          style={styles.badgeText}
        />
      </View>
      <View style={styles.directions}>
        {goFlightDetail ? <FlightItem info={goFlightDetail} brands={brands} voyageType="go" /> : null}
        {isRoundTrip && backFlightDetail ? (
          <View style={styles.later}>
            <FlightItem info={backFlightDetail} brands={brands} voyageType="back" />
          </View>
        ) : null}
      </View>
    </View>
  );
}

const styles = createStyle({
  card: { flexDirection: 'row', gap: 8, padding: 12, borderRadius: '$radius_common' },
  badge: {
    alignSelf: 'flex-start',
    justifyContent: 'center',
    minHeight: 18,
    marginTop: 2,
    paddingHorizontal: 4,
    borderRadius: 3,
    backgroundColor: '$primaryColor',
  },
  badgeText: { text: 'tiny', textAlign: 'center', color: '$white' },
  directions: { flex: 1 },
  later: { marginTop: 12, paddingTop: 12, borderTopWidth: 1, borderTopColor: '$colorBorder' },
});
