/*
 * Shows the price of one flight as a head row with route and total, followed by a text line for
 * each group of tickets. The groups and the total arrive already computed in a `SegmentFare`, so
 * rendering only adds the labels, the currency and the count. Amounts are per ticket, while the
 * total already includes the counts.
 */
import { Text, View } from 'react-native';
import { FormatFee } from '@/components/price/format-fee';
import { type MessageDescriptor, translate, useIntl } from '@/i18n/intl';
import type { OrderJourney } from '@/services/types/flight/orders';
import { passenger as passengerTypes } from '@/utils/constants/travellers';
import { createStyle, themes } from '@/utils/theme';
import type { FarePart, SegmentFare } from './fares';

/** Formats a route with its airports, such as "昆明长水-上海虹桥". */
export const routeOf = ({ orgAirport, dstAirport }: Pick<OrderJourney, 'orgAirport' | 'dstAirport'>) =>
  translate('tickets.fare.route', '{fromCity}{fromAirport}-{toCity}{toAirport}', {
    fromCity: orgAirport.cityName ?? '',
    fromAirport: orgAirport.airportName ?? '',
    toCity: dstAirport.cityName ?? '',
    toAirport: dstAirport.airportName ?? '',
  });

/**
 * The `Record` type makes the compiler demand a label for each `FarePart`, so a new part must be
 * named here too.
 */
const PARTS: Record<FarePart, MessageDescriptor> = {
  price: { id: 'tickets.fare.ticket', defaultMessage: '机票' },
  tax: { id: 'tickets.fare.tax', defaultMessage: '民航基金' },
  yq: { id: 'tickets.fare.fuel', defaultMessage: '燃油附加费' },
  changePrice: { id: 'tickets.fare.changePrice', defaultMessage: '改期差价' },
  changeFee: { id: 'tickets.fare.changeFee', defaultMessage: '改期手续费' },
};
const TAXES: MessageDescriptor = { id: 'tickets.fare.taxes', defaultMessage: '税费' };

interface FareLinesProps extends SegmentFare {
  /** On international flights, the surcharge includes all taxes. */
  isInter?: boolean;
  /** Labels the amount of the ticket itself. */
  namesPrice?: boolean;
}

/** The price of a flight, with a line for each fare. */
export function FareLines({ journey, total, lines, isInter, namesPrice }: FareLinesProps) {
  const { formatMessage, getCurrency } = useIntl();
  function nameOf(part: FarePart) {
    // The empty name leaves a leading space, which `trim()` removes below. With "¥" as currency,
    // 500 for two passengers reads "¥500x2", or "机票 ¥500x2" with `namesPrice`.
    if (part === 'price' && !namesPrice) return '';
    return formatMessage(part === 'yq' && isInter ? TAXES : PARTS[part]);
  }
  // A type without an entry in `passengerTypes` yields undefined, and `filter(Boolean)` drops it
  // so that no stray space precedes the amounts.
  return (
    <View style={styles.flight}>
      <HeadLine name={routeOf(journey)} total={total} />
      {lines.map(({ type, count, amounts }, index) => (
        <Text key={index} style={styles.line}>
          {[
            passengerTypes[type]?.(),
            amounts
              .map(([part, amount]) => `${nameOf(part)} ${getCurrency()}${amount}x${count}`.trim())
              .join(', '),
          ]
            .filter(Boolean)
            .join(' ')}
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

/**
 * `flexShrink` lets a long route wrap instead of pushing the total out of the row.
 */
const styles = createStyle({
  flight: { gap: 4 },
  head: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: 12 },
  name: { text: 'small', flexShrink: 1, color: '$primaryColor' },
  line: { text: 'hint' },
});
