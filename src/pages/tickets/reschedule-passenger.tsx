/*
 * Lists passengers with their name, type and document number, either as plain rows or as rows that
 * can be chosen. The presence of onToggle decides which. The component keeps no choice of its own:
 * a press reports the passenger, and the mark changes once the parent passes a new selected list.
 */
import { Text, View } from 'react-native';
import { passengerNameOf } from '@/components/flight/passenger-name';
import { RowBox } from '@/components/form/row-box';
import { Section } from '@/components/page/section';
import { FlightOrderTag } from '@/components/ticket-order/flight-order-tag';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import type { OrderPassenger } from '@/services/types/flight/orders';
import { passenger as passengerTypes } from '@/utils/constants/travellers';
import { createStyle } from '@/utils/theme';

/**
 * Without onToggle the rows have no box, so selected has no effect.
 */
interface ReschedulePassengerProps {
  passengers: OrderPassenger[];
  /** The chosen passengers. */
  selected?: OrderPassenger[];
  /** Makes the passengers selectable. */
  onToggle?: (passenger: OrderPassenger) => void;
}

/** The passengers of a flight change. */
export function ReschedulePassenger({ passengers, selected = [], onToggle }: ReschedulePassengerProps) {
  const { formatMessage } = useIntl();
  return (
    <Section isList title={formatMessage({ id: 'tickets.change.passengers', defaultMessage: '改期乘客' })}>
      {passengers.map((passenger, index) => {
        const who = <Passenger {...passenger} />;
        // The index serves as the key only if the passenger has no id.
        const key = passenger.passengerInfo.passengerId ?? index;
        if (!onToggle) {
          return (
            <View key={key} style={styles.row}>
              {who}
            </View>
          );
        }
        // The whole row can be pressed, with the same effect as its box. It isn't an accessible
        // element itself, because it would then merge its content into one and hide the box from
        // screen readers. The box carries the passenger's name as its label instead. Its mark
        // compares objects, so selected must hold the same objects as passengers.
        return (
          <PressArea key={key} accessible={false} onPress={() => onToggle(passenger)} style={styles.row}>
            {who}
            <RowBox
              checked={selected.includes(passenger)}
              onChange={() => onToggle(passenger)}
              accessibilityLabel={passengerNameOf(passenger.passengerInfo)}
            />
          </PressArea>
        );
      })}
    </Section>
  );
}

function Passenger({ passengerInfo }: OrderPassenger) {
  const { type = '', documentInfo } = passengerInfo;
  // A type that isn't in the table gives undefined, and the tag is left out.
  const typeName = passengerTypes[type]?.();
  return (
    <View style={styles.passenger}>
      <View style={styles.line}>
        <Text numberOfLines={1} style={styles.name}>
          {passengerNameOf(passengerInfo)}
        </Text>
        {typeName ? <FlightOrderTag>{typeName}</FlightOrderTag> : null}
      </View>
      <FormattedMessage
        id="tickets.change.document"
        defaultMessage="证件号：{number}"
        values={{ number: documentInfo?.docId }}
        numberOfLines={1}
        maxFontSizeMultiplier={1.6}
        style={styles.document}
      />
    </View>
  );
}

/**
 * The name may shrink and is cut to one line, so a long one leaves room for the tag beside it. The
 * column with flex 1 takes the free width and pushes the box to the end of the row.
 */
const styles = createStyle({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingVertical: 8,
    borderTopWidth: 0.5,
    borderColor: '$colorBorder',
  },
  passenger: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { text: 'title', flexShrink: 1 },
  document: { text: 'hint' },
});
