import { memo } from 'react';
import { Text, View } from 'react-native';
import { passengerNameOf } from '@/components/flight/passenger-name';
import { RowBox } from '@/components/form/row-box';
import { Section } from '@/components/page/section';
import { FlightOrderTag } from '@/components/ticket-order/flight-order-tag';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import type { FlightOrder, OrderPassenger } from '@/services/types/flight/orders';
import { passenger as passengerTypes } from '@/utils/constants/travellers';
import { createStyle } from '@/utils/theme';
import { hasNamesakes } from '../has-namesakes';
import { TicketInfo } from '../ticket-info';

interface PassengerCardProps {
  passenger: OrderPassenger;
  order: FlightOrder;
  isChosen: boolean;
  onToggle: (passenger: OrderPassenger) => void;
}

/** A selectable passenger, with the refundable tickets. Memoized, because the page renders for each letter of the remark. */
export const PassengerCard = memo(function PassengerCard({
  passenger,
  order,
  isChosen,
  onToggle,
}: PassengerCardProps) {
  const { formatMessage } = useIntl();
  const toggle = () => onToggle(passenger);
  const { passengerInfo, tickets } = passenger;
  const name = passengerNameOf(passengerInfo);
  const kind = passengerTypes[passengerInfo.type ?? '']?.();
  return (
    <Section>
      <PressArea accessible={false} onPress={toggle} style={styles.line}>
        <Text style={styles.name}>
          {formatMessage({ id: 'tickets.refund.passenger', defaultMessage: '乘机人：{name}' }, { name })}
        </Text>
        {kind ? <FlightOrderTag>{kind}</FlightOrderTag> : null}
        <View style={styles.box}>
          <RowBox checked={isChosen} onChange={toggle} accessibilityLabel={name} />
        </View>
      </PressArea>
      {hasNamesakes(order) ? (
        <FormattedMessage
          id="tickets.change.document"
          defaultMessage="证件号：{number}"
          values={{ number: passengerInfo.documentInfo?.docId }}
          style={styles.document}
        />
      ) : null}
      <TicketInfo
        goJourneys={order.goJourneys ?? []}
        backJourneys={order.backJourneys ?? []}
        tickets={tickets}
        isRefundable
      />
    </Section>
  );
});

const styles = createStyle({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 24 },
  name: { text: 'title', flexShrink: 1, minWidth: 0 },
  box: { marginLeft: 'auto' },
  document: { text: 'hint' },
});
