/*
 * Lays out the journeys of an order in two collapsible panels, outbound and return, followed by
 * the fare card. Both panels get the full passenger list, and the cards inside receive it together
 * with one journey. The fare card takes the whole order instead, because its total spans both
 * directions.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Panel } from '@/components/accordion/accordion';
import { DashedLine } from '@/components/layout/dashed-line';
import { Section } from '@/components/page/section';
import { useIntl } from '@/i18n/intl';
import type { FlightOrder, OrderJourney, OrderPassenger } from '@/services/types/flight/orders';
import { createStyle } from '@/utils/theme';
import { JourneyCard } from '../journey-card';
import { PassengerTickets } from '../passenger-tickets';
import { FareCard } from './fare-card';

/** The flights of an order, with all tickets and their price. */
export function TravelSection({ order }: { order: FlightOrder }) {
  const { formatMessage } = useIntl();
  // Empty defaults let both panels be rendered unconditionally: on a one-way order the return
  // panel gets an empty list and removes itself.
  const { goJourneys = [], backJourneys = [], passengers = [] } = order;
  return (
    <Section isFull>
      <DirectionPanel
        title={formatMessage({ id: 'tickets.detail.outbound', defaultMessage: '去程' })}
        journeys={goJourneys}
        passengers={passengers}
      />
      <DirectionPanel
        title={formatMessage({ id: 'tickets.detail.return', defaultMessage: '回程' })}
        journeys={backJourneys}
        passengers={passengers}
      />
      <FareCard order={order} />
    </Section>
  );
}

interface DirectionPanelProps {
  title: string;
  journeys: OrderJourney[];
  passengers: OrderPassenger[];
}

function DirectionPanel({ title, journeys, passengers }: DirectionPanelProps) {
  // Each direction keeps its own state, so folding one leaves the other as it is. Both start open.
  const [isOpen, setIsOpen] = useState(true);
  // Leaves before the closing dashed line too, so an empty direction adds no stray separator above
  // the fare card.
  if (!journeys.length) return null;
  // Journeys are numbered only if the direction has several: two flights get 1 and 2, a single one
  // gets no number. Numbering restarts in the other panel.
  return (
    <>
      <Panel
        header={title}
        active={isOpen}
        onChange={setIsOpen}
        style={styles.direction}
        textStyle={styles.title}
      >
        {journeys.map((journey, index) => (
          <View key={journey.flightId} style={styles.journey}>
            <JourneyCard
              journey={journey}
              passengers={passengers}
              number={journeys.length > 1 ? index + 1 : undefined}
            />
            <DashedLine circle={false} style={styles.dashes} />
            <PassengerTickets journey={journey} passengers={passengers} />
          </View>
        ))}
      </Panel>
      <DashedLine style={styles.end} />
    </>
  );
}

const styles = createStyle({
  direction: { paddingHorizontal: 12, paddingBottom: 4 },
  title: { fontWeight: '600' },
  journey: { gap: 12, paddingVertical: 12, borderTopWidth: 0.5, borderColor: '$colorBorder' },
  dashes: { height: 2 },
  end: { overflow: 'visible' },
});
