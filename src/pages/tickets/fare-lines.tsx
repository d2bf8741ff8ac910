import { Text, View } from 'react-native';
import { FormatFee } from '@/components/price/format-fee';
import { useIntl } from '@/i18n/intl';
import type { OrderJourney } from '@/services/types/flight/orders';
import { passenger as passengerTypes } from '@/utils/constants/travellers';
import { createStyle, themes } from '@/utils/theme';
import type { FarePart, SegmentFare } from './fares';

/** "昆明长水-上海虹桥". */
export const routeOf = ({ orgAirport, dstAirport }: Pick<OrderJourney, 'orgAirport' | 'dstAirport'>) =>
  [orgAirport, dstAirport]
    .map(({ cityName, airportName }) => [cityName, airportName].filter(Boolean).join(' '))
    .join(' - ');

interface FareLinesProps extends SegmentFare {
  names: Partial<Record<FarePart, string>>;
}

/** What a flight costs, with a line for each fare that somebody has. */
export function FareLines({ journey, total, lines, names }: FareLinesProps) {
  const { getCurrency } = useIntl();
  return (
    <View style={styles.flight}>
      <HeadLine name={routeOf(journey)} total={total} />
      {lines.map(({ type, count, amounts }, index) => (
        <Text key={index} style={styles.line}>
          {`${passengerTypes[type]?.()} ${amounts
            .map(([part, amount]) =>
              [names[part], `${getCurrency()}${amount}x${count}`].filter(Boolean).join(' '),
            )
            .join(', ')}`}
        </Text>
      ))}
    </View>
  );
}

export const HeadLine = ({ name, total }: { name: string; total: number }) => (
  <View style={styles.head}>
    <Text style={styles.name}>{name}</Text>
    <FormatFee fee={total} size={12} padFloat={false} color={themes.$primaryColor} />
  </View>
);

const styles = createStyle({
  flight: { gap: 4 },
  head: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: 12 },
  name: { flexShrink: 1, color: '$primaryColor', fontSize: 12, lineHeight: 18 },
  line: { color: '$colorTextNote', fontSize: 12, lineHeight: 18 },
});
