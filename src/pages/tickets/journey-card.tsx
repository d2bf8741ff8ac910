/*
 * Renders one flight of an order as a card. The journey gives the times and airports, while
 * details such as aircraft, meal and fare may come from a passenger's ticket for that flight, so
 * both are merged into one record before anything is read from it. The facts line is then built
 * from whatever that record contains.
 */
import { Text, View } from 'react-native';
import { CabinTag } from '@/components/flight/flight-info/brand-info';
import { FlightTimes } from '@/components/flight/flight-info/flight-times';
import { ticketFor } from '@/components/ticket-order/order-trip';
import { useIntl } from '@/i18n/intl';
import type { OrderJourney, OrderPassenger } from '@/services/types/flight/orders';
import { dayWeekdayText } from '@/utils/date-texts';
import { createStyle } from '@/utils/theme';

interface JourneyCardProps {
  journey: OrderJourney;
  passengers: OrderPassenger[];
  /** Position among several flights. */
  number?: number;
}

/** A flight of an order, with its date, times, airports and fare. */
export function JourneyCard({ journey, passengers, number }: JourneyCardProps) {
  const { formatMessage } = useIntl();
  // Passengers without a ticket for this flight drop out through the empty array, and the last
  // ticket found stands for all. With no ticket at all, the merge below leaves just the journey.
  // Where both have a field, the journey's value wins because it is spread last.
  const ticket = passengers.flatMap(passenger => ticketFor(passenger, journey) ?? []).at(-1);
  // Aircraft, meal and fare are in the ticket or in the journey.
  const flight = { ...ticket, ...journey };
  // The meal may be a single object or a list; flattening handles both and takes the first, or
  // undefined if there is none.
  const [meal] = [flight.meal].flat();
  const { airlineName, flightNo, realAirlineName, planeType, departTime } = flight;
  // Empty entries are removed, so a missing aircraft or meal leaves no gap. The operating airline
  // is added just when it differs from the selling one.
  const facts = [
    [airlineName, flightNo].filter(Boolean).join(' '),
    planeType ?? '',
    meal?.basicDesc ?? '',
    realAirlineName && realAirlineName !== airlineName
      ? formatMessage(
          { id: 'tickets.detail.operatedBy', defaultMessage: '实际承运:{airline}' },
          { airline: realAirlineName },
        )
      : '',
  ].filter(Boolean);
  return (
    <View style={styles.journey}>
      <View style={styles.head}>
        {number ? <Text style={styles.number}>{number}</Text> : null}
        <Text style={styles.day}>{dayWeekdayText(departTime)}</Text>
        <Text style={styles.brand}>{flight.brandInfo?.brandName}</Text>
        <CabinTag code={flight.cabinCode} />
      </View>
      <FlightTimes info={journey} cities="joined" />
      <View style={styles.facts}>
        {facts.map(fact => (
          <Text key={fact} style={styles.fact}>
            {fact}
          </Text>
        ))}
      </View>
    </View>
  );
}

const styles = createStyle({
  journey: { gap: 12 },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6, rowGap: 2 },
  number: {
    text: 'small',
    minWidth: 18,
    borderRadius: 3,
    fontWeight: '600',
    textAlign: 'center',
    color: '$white',
    backgroundColor: '$primaryColor',
    overflow: 'hidden',
  },
  day: { text: 'quiet', flexGrow: 1 },
  brand: { text: 'small', flexShrink: 1 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: 2 },
  fact: { text: 'hint' },
});
