/*
 * Shows the flights of one direction at a time and lets the caller render the extras of each
 * through `children`. The page's only state is the selected direction. The chosen extras, their
 * total and the confirm action belong to the caller, and the props for the last two pass straight
 * through to `ExtrasFoot`.
 */
import { Fragment, type ReactNode, useState } from 'react';
import { Text } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { Tabs } from '@/kit/tabs/tabs';
import { createStyle } from '@/utils/theme';
import { ScrollView } from '../layout/scroll-view';
import { ExtrasFoot, type ExtrasFootProps } from './extras-foot';
import { legHeading } from './leg-name';

/**
 * The fields that the page itself reads: the number as key, the cities for the heading.
 * `ExtrasPage` is generic, so `children` still gets the caller's full flight type.
 */
interface ServicedFlight {
  flightNo?: string;
  orgAirport?: { cityName?: string };
  dstAirport?: { cityName?: string };
}

interface ExtrasPageProps<Flight> extends ExtrasFootProps {
  title: string;
  /** Flights per direction. Two directions are shown as tabs. */
  directions: { title: string; flights: Flight[] }[];
  /** Adds blanks between the cities of a flight. */
  isSpaced?: boolean;
  /** Replaces the flights. */
  instead?: ReactNode;
  /** Renders the extras of a flight. `index` is its position within the direction. */
  children: (flight: Flight, index: number, direction: number) => ReactNode;
}

/** Screen to select extras per flight. */
export function ExtrasPage<Flight extends ServicedFlight>({
  title,
  directions,
  isSpaced,
  instead,
  children,
  ...foot
}: ExtrasPageProps<Flight>) {
  const [direction, setDirection] = useState(0);
  // With no directions, or an index past their end, the list is empty and just the bar at the
  // bottom remains.
  const flights = directions[direction]?.flights ?? [];
  // Keying the scroll view by direction mounts it anew on a tab change: it starts at the top, and
  // state inside `children` is lost, so selections must live in the caller. Flight numbers are
  // keys too and must be unique within a direction. A single flight gets no heading.
  return (
    <PageContainer title={title}>
      {directions.length > 1 ? (
        <Tabs
          tabs={directions}
          onChange={setDirection}
          tabsBarStyle={styles.tabs}
          tabsBarWrapStyle={styles.tabs}
        />
      ) : null}
      {instead ?? (
        <ScrollView key={direction} contentContainerStyle={styles.content}>
          {flights.map((flight, index) => (
            <Fragment key={flight.flightNo}>
              {flights.length > 1 ? (
                <Text role="heading" style={styles.heading}>
                  {legHeading(flight, index, isSpaced)}
                </Text>
              ) : null}
              {children(flight, index, direction)}
            </Fragment>
          ))}
        </ScrollView>
      )}
      <ExtrasFoot {...foot} />
    </PageContainer>
  );
}

const styles = createStyle({
  tabs: { backgroundColor: '$colorBackground' },
  content: { gap: 12, padding: 12 },
  heading: { text: 'quiet', marginTop: 4 },
});
