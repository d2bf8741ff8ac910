/*
 * Shows the people of a product, either as a plain list or as a list of checkboxes. The parent
 * owns the selection: a press computes the next one and hands it over, and the ticks change once
 * the parent passes it back.
 */
import { View } from 'react-native';
import { Section } from '@/components/page/section';
import { PassengerLine } from '@/components/travellers/passenger-line';
import { useIntl } from '@/i18n/intl';
import { Checkbox } from '@/kit/checkbox/checkbox';
import { inert } from '@/kit/inert';
import { PressArea } from '@/kit/press-area';
import type { MemberPassenger } from '@/services/types/traveller';
import { createStyle } from '@/utils/theme';
import { PassengerMobile } from '../passenger-mobile';

interface ExchangePassengersProps {
  /**
   * The selection is matched by object identity, so it has to hold the very objects of this list,
   * not copies.
   */
  passengers?: MemberPassenger[];
  /** Passengers of this flight, if not all of them have to fly. */
  selected?: MemberPassenger[];
  /**
   * Without this callback, the rows are plain views that can't be pressed.
   */
  onChange?: (selected: MemberPassenger[]) => void;
}

/** Lists the passengers of a product. */
export function ExchangePassengers({
  passengers = [],
  selected = passengers,
  onChange,
}: ExchangePassengersProps) {
  const { formatMessage } = useIntl();
  return (
    <Section title={formatMessage({ id: 'exchange.people.title', defaultMessage: '乘机人' })}>
      {passengers.map((person, index) => {
        const isChosen = selected.includes(person);
        const lines = (
          <View style={styles.lines}>
            <PassengerLine isOrdered tags="type" passenger={person} />
            <PassengerMobile mobile={person.mobile} />
          </View>
        );
        if (!onChange) return <View key={person.id ?? index}>{lines}</View>;
        // The whole row is the checkbox, and the box inside is made inert. Filtering the full list
        // keeps its order: with A and B selected, a press on A passes [B], and another one [A, B].
        // The result may be empty, so the parent has to handle that.
        return (
          <PressArea
            key={person.id ?? index}
            role="checkbox"
            aria-checked={isChosen}
            onPress={() =>
              onChange(passengers.filter(each => (each === person ? !isChosen : selected.includes(each))))
            }
            style={styles.row}
          >
            <View {...inert(true)}>
              <Checkbox checked={isChosen} accessibilityLabel={undefined} />
            </View>
            {lines}
          </PressArea>
        );
      })}
    </Section>
  );
}

const styles = createStyle({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  lines: { flex: 1, gap: 4 },
});
