import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { passengerNameOf } from '@/components/flight/passenger-name';
import { FlightOrderTag } from '@/components/ticket-order/flight-order-tag';
import { useIntl } from '@/i18n/intl';
import type { OrderPassenger } from '@/services/types/flight/orders';
import { passenger as passengerTypes } from '@/utils/constants/travellers';
import { formatCertificateType, hideCertificate } from '@/utils/identity';
import { createStyle } from '@/utils/theme';

interface PassengerIdentityProps extends Pick<OrderPassenger, 'passengerInfo'> {
  /** Shown at the end of the name's line. */
  children?: ReactNode;
}

/** A passenger's name, type and document. */
export function PassengerIdentity({ passengerInfo, children }: PassengerIdentityProps) {
  const { formatMessage } = useIntl();
  const { type = '', documentInfo: { docType, docId } = {} } = passengerInfo;
  const typeName = passengerTypes[type.toUpperCase()]?.();
  return (
    <>
      <View style={styles.line}>
        <Text style={styles.name}>{passengerNameOf(passengerInfo)}</Text>
        {typeName ? <FlightOrderTag>{typeName}</FlightOrderTag> : null}
        {children}
      </View>
      {docId ? (
        <Text style={styles.document}>
          {formatMessage(
            { id: 'tickets.detail.document', defaultMessage: '{type}：{number}' },
            { type: formatCertificateType(docType), number: hideCertificate(docId, docType) ?? '' },
          )}
        </Text>
      ) : null}
    </>
  );
}

const styles = createStyle({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 4 },
  name: { text: 'title', flexShrink: 1 },
  document: { text: 'note' },
});
