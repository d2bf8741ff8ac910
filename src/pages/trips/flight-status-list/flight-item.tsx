import { Text } from 'react-native';
import { clockOf } from '@/components/flight/journey';
import { Section } from '@/components/page/section';
import { type MessageDescriptor, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import type { FlightStatusRecord } from '@/services/types/flight/status';
import { createStyle } from '@/utils/theme';
import { FlightEnds } from '../flight-ends';
import {
  airportWithTerminal,
  durationOf,
  flightState,
  flightTitle,
  isLate,
  statusKeyOf,
} from '../flight-status';

interface FlightItemProps {
  flightInfo: FlightStatusRecord;
  /** The day of the list. */
  activeDate: string;
}

export function FlightItem({ flightInfo: flight, activeDate }: FlightItemProps) {
  const { formatMessage } = useIntl();

  const open = () => NavigationService.navigate('FlightStatusDetail', { flyDate: activeDate, flight });

  /** People see a delay before they open anything, and then what came of it. */
  const delay = (words: MessageDescriptor, planned?: string, expected?: string, real?: string) => {
    if (!expected || !isLate(planned, expected)) return [];
    return real
      ? [{ text: formatMessage(words, { time: clockOf(real) }), look: 'fact' as const }]
      : [
          {
            text: formatMessage(
              { id: 'trips.status.expected', defaultMessage: '预计{time}' },
              { time: clockOf(expected) },
            ),
            look: 'late' as const,
          },
        ];
  };

  return (
    <PressArea onPress={open}>
      <Section>
        <Text style={styles.title}>{flightTitle(flight)}</Text>
        <FlightEnds
          departure={{
            time: flight.planDepTime,
            place: airportWithTerminal(flight.org?.airportName, flight.deptTerminal),
            notes: delay(
              { id: 'trips.status.realDeparture', defaultMessage: '实际起飞 {time}' },
              flight.planDepTime,
              flight.expectedDeptTime,
              flight.realDepTime,
            ),
          }}
          arrival={{
            time: flight.planArrTime,
            place: airportWithTerminal(flight.dst?.airportName, flight.arrTerminal),
            notes: delay(
              { id: 'trips.status.realArrival', defaultMessage: '实际到达 {time}' },
              flight.planArrTime,
              flight.expectedArrTime,
              flight.realArrTime,
            ),
          }}
          duration={durationOf(flight, true)}
          status={flightState(statusKeyOf(flight.status))}
        />
      </Section>
    </PressArea>
  );
}

const styles = createStyle({
  title: { text: 'note' },
});
