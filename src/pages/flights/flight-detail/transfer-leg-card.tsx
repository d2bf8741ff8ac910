/*
 * Draws one leg of a connection: its number, flight name and chosen fare on top, the schedule
 * below. The fare isn't passed in but read from the shared booking at the position of the leg, so
 * the card follows each choice made there. Until a fare is found, a request to choose a class
 * stands in its place.
 */
import { Text, View } from 'react-native';
import { shownPrice } from '@/components/flight/fare-facts';
import { useFlightBooking } from '@/components/flight/flight-context';
import { flightNameOf } from '@/components/flight/journey';
import { LegSchedule } from '@/components/flight/leg-schedule';
import { CommonImageBackground } from '@/components/image/common-image-background';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import type { FlightJourney } from '@/services/types/flight/search';
import { dayWeekdayText } from '@/utils/date-texts';
import { createStyle } from '@/utils/theme';
import { useDetailParams } from './detail-params';

/** One flight of a connection, with its chosen fare. */
export function TransferLegCard({ index, ...leg }: FlightJourney & { index: number }) {
  const { getCurrency } = useIntl();
  const { brands } = useFlightBooking();
  const { voyageType } = useDetailParams();
  // The index counts from 0 and has to be the position under which the fare was saved. Index 1
  // reads the second fare and shows the number 2. A leg without a fare gives undefined, which
  // selects the hint.
  const fare = (voyageType === 'go' ? brands.goBrand : brands.backBrand)[index];
  // A fare without brandInfo leaves the name blank but still shows its price. The two days go to
  // the schedule with the departure first.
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
              {shownPrice(fare)}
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
      <LegSchedule
        isDepartureMuted
        leg={leg}
        days={[dayWeekdayText(leg.departDate), dayWeekdayText(leg.arrivalDate)]}
      />
    </View>
  );
}

/**
 * The automatic margins push flight name and fare to opposite edges. If both don't fit, the head
 * wraps, and the left margin keeps the fare at the right edge of the new row.
 */
const styles = createStyle({
  card: { flexGrow: 1, padding: 12, borderRadius: 12, backgroundColor: '$white' },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  badge: { alignItems: 'center', justifyContent: 'center', width: 22, height: 18 },
  number: { text: 'small', fontWeight: '600', color: '$white' },
  flight: { text: 'small', flexShrink: 1, marginRight: 'auto' },
  fare: { flexDirection: 'row', alignItems: 'baseline', flexShrink: 1, gap: 4, marginLeft: 'auto' },
  fareName: { text: 'small', flexShrink: 1, lineHeight: 20, color: '$primaryColorRed' },
  price: { text: 'title', color: '$primaryColorRed' },
  missing: { text: 'hint', lineHeight: 20 },
});
