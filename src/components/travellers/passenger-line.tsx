import { Text, View } from 'react-native';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import type { MemberPassenger } from '@/services/types/traveller';
import { documentName, orderDocumentName, passenger as passengerTypes } from '@/utils/constants/travellers';
import { createStyle } from '@/utils/theme';
import { savedPassengerName } from '../flight/passenger-name';
import { FlightOrderTag } from '../ticket-order/flight-order-tag';
import { isOneself } from './passenger-rules';

interface PassengerLineProps {
  passenger: MemberPassenger;
  /** For the passenger of an order, whose document may be of other types. A colon separates type and number. */
  isOrdered?: boolean;
  /** Tags after the name: "type" shows only the passenger type, "all" also marks the member. */
  tags?: 'all' | 'type' | 'none';
}

/** Name and document of a passenger. */
export const PassengerLine = ({ passenger, isOrdered, tags = 'all' }: PassengerLineProps) => {
  const { formatMessage } = useIntl();
  const { certificateType, certificateNo } = passenger;
  const document = isOrdered
    ? [orderDocumentName(certificateType), formatMessage({ id: 'flights.colon', defaultMessage: '：' })]
    : [documentName(certificateType), ' '];
  const type = tags === 'none' ? undefined : passengerTypes[passenger.passengerType ?? '']?.();
  return (
    <View style={styles.lines}>
      <View style={styles.heading}>
        <Text style={styles.name}>{savedPassengerName(passenger)}</Text>
        {tags === 'all' && isOneself(passenger) ? (
          <FlightOrderTag>
            <FormattedMessage id="flights.passenger.oneself" defaultMessage="本人" />
          </FlightOrderTag>
        ) : null}
        {type ? <FlightOrderTag>{type}</FlightOrderTag> : null}
      </View>
      {certificateNo ? <Text style={styles.document}>{[...document, certificateNo].join('')}</Text> : null}
    </View>
  );
};

const styles = createStyle({
  lines: { flex: 1, gap: 4 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { text: 'title', flexShrink: 1 },
  document: { text: 'hint' },
});
