import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { FormattedMessage } from '@/i18n/intl';
import type { Direction } from '@/services/types/flight/search';
import { createStyle } from '@/utils/theme';
import { dayLabelOf, flightNameOf, type ShownFlight } from '../journey';
import { LegSchedule } from '../leg-schedule';
import { FareLine, type ShownFares } from './brand-info';

interface TransferLegItemProps extends ShownFlight {
  index: number;
  brands: ShownFares;
  voyageType: Direction;
  /** Hides the band with the city of the transfer. */
  withoutBand?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** One leg of a connection, below the city of the transfer. */
export function TransferLegItem({
  index,
  brands,
  voyageType,
  withoutBand,
  style,
  ...leg
}: TransferLegItemProps) {
  const fare = (voyageType === 'go' ? brands.goBrand : brands.backBrand)?.[index];
  return (
    <>
      {index > 0 && !withoutBand ? (
        <View style={styles.band}>
          <View style={styles.dashes} />
          <FormattedMessage
            id="flights.list.change"
            defaultMessage="{city}中转"
            values={{ city: leg.orgAirport.cityName }}
            style={styles.pill}
          />
          <View style={styles.dashes} />
          <View style={[styles.notch, styles.leftNotch]} />
          <View style={[styles.notch, styles.rightNotch]} />
        </View>
      ) : null}
      <View style={[styles.card, index === 0 && styles.first, style]}>
        <View style={styles.head}>
          <Text style={styles.number}>{index + 1}</Text>
          <Text style={styles.flight}>{flightNameOf(leg)}</Text>
          {fare ? <FareLine fare={fare} style={styles.fare} /> : null}
        </View>
        <LegSchedule
          leg={leg}
          days={[dayLabelOf(leg.departDate, leg.departTime), dayLabelOf(leg.arrivalDate, leg.arrivalTime)]}
        />
      </View>
    </>
  );
}

const styles = createStyle({
  band: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 36, paddingHorizontal: 12 },
  dashes: { flex: 1, height: 1, borderTopWidth: 1, borderStyle: 'dashed', borderColor: '$colorBtnBorder' },
  pill: {
    text: 'tiny',
    paddingHorizontal: 10,
    borderRadius: 10,
    color: '$primaryColor',
    backgroundColor: '$primaryBackground',
    overflow: 'hidden',
  },
  notch: {
    position: 'absolute',
    top: 12,
    width: 12,
    height: 12,
    borderRadius: 6,
    backgroundColor: '$colorBorder',
  },
  leftNotch: { left: -22 },
  rightNotch: { right: -22 },
  card: { padding: 12, borderRadius: 12, backgroundColor: '$white' },
  first: { marginTop: 12 },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6, rowGap: 2 },
  number: {
    text: 'tiny',
    width: 16,
    borderRadius: 3,
    fontWeight: '600',
    textAlign: 'center',
    color: '$white',
    backgroundColor: '$primaryColor',
    overflow: 'hidden',
  },
  flight: { text: 'small', flexShrink: 1 },
  fare: { marginLeft: 'auto' },
});
