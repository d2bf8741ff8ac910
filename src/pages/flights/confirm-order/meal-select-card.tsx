/*
 * Lists the extras of one type, grouped by direction, then by flight, then by passenger. Each
 * passenger's ticket for a flight supplies the lines, which are filtered by type and printed with
 * quantity and amount. A passenger without such an extra still gets a row, which says that nothing
 * was chosen.
 */
import { Text, View } from 'react-native';
import { specificationOf } from '@/components/extras/baggage-offer';
import { amountText } from '@/components/extras/chosen-extras';
import { DirectionLegs } from '@/components/flight/direction-legs';
import { passengerNameOf } from '@/components/flight/passenger-name';
import { ticketFor } from '@/components/ticket-order/order-trip';
import { useIntl } from '@/i18n/intl';
import type { OrderAnclProduct, OrderJourney } from '@/services/types/flight/orders';
import type { Direction } from '@/services/types/flight/search';
import { getPrecision } from '@/utils/numbers';
import { createStyle } from '@/utils/theme';
import type { DuePassenger } from './order-payment';

export interface MealSelectCardProps {
  /**
   * Their tickets already hold only the extras of the current payment, as `getDueParts` has
   * filtered them.
   */
  passengers: DuePassenger[];
  goJourneys: OrderJourney[];
  backJourneys: OrderJourney[];
  /** Any type of extra, not only meals. */
  anclType: string;
}

/** The extras of one type, by flight and passenger. */
export function MealSelectCard({ passengers, goJourneys, backJourneys, anclType }: MealSelectCardProps) {
  // Fixes the order: outbound flights come first.
  const directions: [Direction, OrderJourney[]][] = [
    ['go', goJourneys],
    ['back', backJourneys],
  ];
  // Directions without flights are dropped. The direction is passed on only when there are return
  // flights, so a one-way trip isn't labelled as outbound.
  return directions
    .filter(([, legs]) => legs.length > 0)
    .map(([direction, legs]) => (
      <DirectionLegs key={direction} legs={legs} direction={backJourneys.length > 0 ? direction : undefined}>
        {leg =>
          passengers.map((passenger, place) => (
            <PassengerMealItem
              key={passenger.passengerInfo.passengerId ?? place}
              name={passengerNameOf(passenger.passengerInfo)}
              lines={(ticketFor(passenger, leg)?.orderAnclProducts ?? []).filter(
                ({ productType }) => productType === anclType,
              )}
            />
          ))
        }
      </DirectionLegs>
    ));
}

/**
 * Prints one text line per extra. An empty list joins to an empty string, which `||` replaces with
 * the text for nothing chosen.
 */
function PassengerMealItem({ name, lines }: { name: string; lines: OrderAnclProduct[] }) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.line}>
      <Text style={styles.name}>{name}</Text>
      <Text style={styles.text}>
        {lines.map(line => `${line.productName ?? ''} ${quantityOf(line)}`.trim()).join('\n') ||
          formatMessage({ id: 'flights.confirm.nothing', defaultMessage: '未选择' })}
      </Text>
      <Text style={styles.amount}>{amountText(lines)}</Text>
    </View>
  );
}

/** Baggage sold by weight shows its weight instead of a count. */
function quantityOf(line: OrderAnclProduct): string {
  // Three cases: checked baggage in KG with a weight of 20 and a count of 2 gives 40KG, baggage
  // sold otherwise gives x2, and a missing count gives x0.
  const { count = 0 } = line;
  // Only `XL` lines are read for a specification. Other types get an empty object, so they fail
  // the next check and show a count.
  const { luggageType, bagUnit, totalWeight = 0 } = line.productType === 'XL' ? specificationOf(line) : {};
  if (luggageType === 'CHECK' && bagUnit === 'KG' && totalWeight > 0)
    return `${getPrecision(totalWeight * count)}KG`;
  return `x${count}`;
}

/**
 * The fixed width of the name keeps the product texts aligned between passengers.
 */
const styles = createStyle({
  line: { flexDirection: 'row', gap: 12 },
  name: { text: 'small', width: 84 },
  text: { text: 'note', flex: 1 },
  amount: { text: 'small' },
});
