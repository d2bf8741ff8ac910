import { Text, View } from 'react-native';
import { clockOf } from '@/components/flight/journey';
import type { StateInfo } from '@/components/page/state';
import { type MessageDescriptor, useIntl } from '@/i18n/intl';
import type { FlightStatusRecord } from '@/services/types/flight/status';
import { dayWeekdayText, tinyDayText } from '@/utils/date-texts';
import { createStyle } from '@/utils/theme';
import { FlightEnds } from '../flight-ends';
import { airportWithTerminal, durationOf, flightTitle, isLate, isMoment } from '../flight-status';

type Words = Record<'expected' | 'planned' | 'real', MessageDescriptor>;
const DEPARTURE: Words = {
  expected: { id: 'trips.status.expectedDeparture', defaultMessage: '预计起飞' },
  planned: { id: 'trips.status.plannedDeparture', defaultMessage: '计划起飞 {time}' },
  real: { id: 'trips.status.realDeparture', defaultMessage: '实际起飞 {time}' },
};
const ARRIVAL: Words = {
  expected: { id: 'trips.status.expectedArrival', defaultMessage: '预计到达' },
  planned: { id: 'trips.status.plannedArrival', defaultMessage: '计划到达 {time}' },
  real: { id: 'trips.status.realArrival', defaultMessage: '实际到达 {time}' },
};

/** Returns the expected day if it isn't the planned one, for example after a delay overnight. */
const newDayOf = (expected: string, planned = '') =>
  isMoment(expected) && expected.slice(0, 10) !== planned.slice(0, 10) ? tinyDayText(expected) : '';

interface FlightTimesProps {
  flight: FlightStatusRecord;
  status?: StateInfo;
}

/** The date of a flight, with planned, expected and actual times. */
export function FlightTimes({ flight, status }: FlightTimesProps) {
  const { formatMessage } = useIntl();
  const { planDepTime } = flight;

  const end = (words: Words, place: string, planned?: string, expected?: string, real?: string) => ({
    caption: expected && `${formatMessage(words.expected)} ${newDayOf(expected, planned)}`.trim(),
    time: expected || planned,
    isLate: isLate(planned, expected),
    place,
    notes: [
      ...(isMoment(planned) ? [{ text: formatMessage(words.planned, { time: clockOf(planned) }) }] : []),
      ...(isMoment(real) ? [{ text: formatMessage(words.real, { time: clockOf(real) }), isFact: true }] : []),
    ],
  });

  return (
    <View style={styles.box}>
      {isMoment(planDepTime) ? <Text style={styles.day}>{dayWeekdayText(planDepTime)}</Text> : null}
      <FlightEnds
        departure={end(
          DEPARTURE,
          airportWithTerminal(flight.org?.airportName, flight.deptTerminal),
          planDepTime,
          flight.expectedDeptTime,
          flight.realDepTime,
        )}
        arrival={end(
          ARRIVAL,
          airportWithTerminal(flight.dst?.airportName, flight.arrTerminal),
          flight.planArrTime,
          flight.expectedArrTime,
          flight.realArrTime,
        )}
        duration={durationOf(flight)}
        status={status}
      />
      <Text style={styles.title}>{flightTitle(flight)}</Text>
    </View>
  );
}

const styles = createStyle({
  box: { gap: 8, padding: 12 },
  day: { text: 'title' },
  title: { text: 'note' },
});
