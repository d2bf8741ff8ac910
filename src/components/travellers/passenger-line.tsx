import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { FormattedMessage } from '@/i18n/intl';
import type { MemberPassenger } from '@/services/types/traveller';
import { documentName, passenger as passengerTypes } from '@/utils/constants/travellers';
import { createStyle } from '@/utils/theme';
import { isOneself, passengerName } from './passenger-offer';

/** Who a passenger is, in two lines. */
export const PassengerLine = ({ passenger }: { passenger: MemberPassenger }) => {
  const type = passengerTypes[passenger.passengerType ?? '']?.();
  return (
    <View style={styles.lines}>
      <View style={styles.heading}>
        <Text numberOfLines={1} style={styles.name}>
          {passengerName(passenger)}
        </Text>
        {isOneself(passenger) ? (
          <Tag>
            <FormattedMessage id="flights.passenger.oneself" defaultMessage="本人" />
          </Tag>
        ) : null}
        {type ? <Tag>{type}</Tag> : null}
      </View>
      <Text style={styles.document}>
        {documentName(passenger.certificateType)} {passenger.certificateNo}
      </Text>
    </View>
  );
};

const Tag = ({ children }: { children: ReactNode }) => <Text style={styles.tag}>{children}</Text>;

const styles = createStyle({
  lines: { flex: 1, gap: 4 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, color: '$colorText', fontSize: 14, fontWeight: '500', lineHeight: 20 },
  document: { color: '#999', fontSize: 12, lineHeight: 18 },
  tag: {
    paddingHorizontal: 4,
    borderWidth: 0.5,
    borderColor: '$primaryColor',
    borderRadius: 2,
    color: '$primaryColor',
    fontSize: 10,
    lineHeight: 14,
  },
});
