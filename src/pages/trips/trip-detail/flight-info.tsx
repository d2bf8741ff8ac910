import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { DashedLine } from '@/components/layout/dashed-line';
import { Section } from '@/components/page/section';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import type { TripRecord } from '@/services/types/flight/trips';
import { dayText } from '@/utils/date-texts';
import { createStyle } from '@/utils/theme';
import { FlightEnds } from '../flight-ends';
import { airportWithTerminal } from '../flight-status';
import { GroundCells } from '../ground-cells';
import type { TripTicketFacts } from './ticket-facts';

interface FlightInfoProps {
  flightInfo: TripRecord;
  flight: TripTicketFacts;
  /** Replaces the cells until they have loaded. */
  pending: ReactNode;
}

/** The times of a flight, and where to go at the airports. */
export function FlightInfo({ flightInfo: trip, flight, pending }: FlightInfoProps) {
  const { formatMessage } = useIntl();
  const { couponStatus = 'O' } = trip;
  return (
    <Section isFull>
      <View style={styles.flight}>
        <Text style={styles.date}>{dayText(trip.departDate)}</Text>
        <FlightEnds
          departure={{
            time: trip.departTime,
            place: airportWithTerminal(trip.orgAirportName, trip.depTerminal),
          }}
          arrival={{
            time: trip.arrivalTime ?? '',
            place: airportWithTerminal(trip.dstAirportName, trip.arrTerminal),
          }}
          hasClock={false}
          duration={
            trip.flightTime &&
            formatMessage({ id: 'trips.detail.total', defaultMessage: '总{time}' }, { time: trip.flightTime })
          }
        >
          {flight.stop && flight.stop !== '0' ? (
            <View style={styles.stop}>
              <FormattedMessage id="flights.detail.stopOver" defaultMessage="经停" style={styles.stopText} />
              <Text style={styles.stopText}>{flight.stop}</Text>
            </View>
          ) : null}
        </FlightEnds>
      </View>
      <DashedLine />
      {pending ? (
        <View style={styles.pending}>{pending}</View>
      ) : (
        <GroundCells
          cells={[
            { name: { id: 'trips.ground.counter', defaultMessage: '值机柜台' }, value: flight.ckiCounter },
            {
              name: { id: 'trips.ground.gate', defaultMessage: '登机口' },
              value: flight.boardingGate,
              isNext: couponStatus === 'O' || couponStatus === 'C',
            },
            { name: { id: 'trips.ground.exit', defaultMessage: '到达口' } },
            {
              name: { id: 'trips.ground.carousel', defaultMessage: '行李转盘' },
              value: flight.carousel,
              isNext: couponStatus === 'L' || couponStatus === 'F',
            },
          ]}
        />
      )}
    </Section>
  );
}

const styles = createStyle({
  flight: { gap: 8, padding: 12 },
  date: { text: 'title' },
  pending: { alignItems: 'center', justifyContent: 'center', height: 84, paddingBottom: 12 },
  stop: { flexDirection: 'row', gap: 4 },
  stopText: { text: 'hint', lineHeight: 16 },
});
