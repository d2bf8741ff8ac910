import { Text, View } from 'react-native';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import type { MemberPassenger } from '@/services/types/traveller';
import { documentName, passenger as passengerTypes } from '@/utils/constants/travellers';
import { createStyle } from '@/utils/theme';
import { savedPassengerName } from '../flight/passenger-name';
import { FlightOrderTag } from '../ticket-order/flight-order-tag';
import { isOneself } from './passenger-offer';

interface PassengerLineProps {
  passenger: MemberPassenger;
  /** Puts a colon between the document's name and its number, as the orders of products do. */
  hasColon?: boolean;
  /** Behind the name: whether it is the member, and as what they fly. */
  tags?: 'all' | 'type' | 'none';
}

/** Who a passenger is, in two lines. */
export const PassengerLine = ({ passenger, hasColon, tags = 'all' }: PassengerLineProps) => {
  const { formatMessage } = useIntl();
  const separator = hasColon ? formatMessage({ id: 'flights.colon', defaultMessage: '：' }) : ' ';
  const type = tags === 'none' ? undefined : passengerTypes[passenger.passengerType ?? '']?.();
  return (
    <View style={styles.lines}>
      <View style={styles.heading}>
        <Text numberOfLines={1} style={styles.name}>
          {savedPassengerName(passenger)}
        </Text>
        {tags === 'all' && isOneself(passenger) ? (
          <FlightOrderTag>
            <FormattedMessage id="flights.passenger.oneself" defaultMessage="本人" />
          </FlightOrderTag>
        ) : null}
        {type ? <FlightOrderTag>{type}</FlightOrderTag> : null}
      </View>
      <Text style={styles.document}>
        {[documentName(passenger.certificateType), passenger.certificateNo].join(separator)}
      </Text>
    </View>
  );
};

const styles = createStyle({
  lines: { flex: 1, gap: 4 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { text: 'title', flexShrink: 1 },
  document: { text: 'hint' },
});
