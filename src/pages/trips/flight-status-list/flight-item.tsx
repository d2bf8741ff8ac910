import { Text } from 'react-native';
import { Section } from '@/components/page/section';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import type { FlightStatusRecord } from '@/services/types/flight/status';
import { createStyle } from '@/utils/theme';
import { FlightEnds } from '../flight-ends';
import { airportWithTerminal, durationOf, flightState, flightTitle, statusKeyOf } from '../flight-status';

interface FlightItemProps {
  flightInfo: FlightStatusRecord;
  /** The day of the list. */
  activeDate: string;
}

export function FlightItem({ flightInfo: flight, activeDate }: FlightItemProps) {
  const open = () => NavigationService.navigate('FlightStatusDetail', { flyDate: activeDate, flight });

  return (
    <PressArea onPress={open}>
      <Section>
        <Text style={styles.title}>{flightTitle(flight)}</Text>
        <FlightEnds
          departure={{
            time: flight.planDepTime,
            place: airportWithTerminal(flight.org?.airportName, flight.deptTerminal),
          }}
          arrival={{
            time: flight.planArrTime,
            place: airportWithTerminal(flight.dst?.airportName, flight.arrTerminal),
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
