/*
 * Lists the passengers with their documents and the ticket price that each one still has to pay,
 * followed by the contact of the order. It relies on the `isDue` mark that `getDueParts` puts on
 * each ticket. Extras don't count towards the amounts here.
 */
import { Text, View } from 'react-native';
import { passengerNameOf } from '@/components/flight/passenger-name';
import { Fact, Section } from '@/components/page/section';
import { FlightOrderTag } from '@/components/ticket-order/flight-order-tag';
import { useIntl } from '@/i18n/intl';
import { plainYuan } from '@/i18n/price';
import type { FlightOrder } from '@/services/types/flight/orders';
import { passenger as passengerTypes } from '@/utils/constants/travellers';
import { formatCertificateType } from '@/utils/identity';
import { sumYuan } from '@/utils/numbers';
import { createStyle } from '@/utils/theme';
import type { DuePassenger } from './order-payment';

interface PassengerSectionProps {
  passengers: DuePassenger[];
  /**
   * Shown only when it has a name; a phone number alone isn't enough.
   */
  contact?: FlightOrder['contact'];
}

/** The passengers whose tickets are being paid. */
export function PassengerSection({ passengers, contact }: PassengerSectionProps) {
  // Stays above the early return, because hooks must run in the same order on every render.
  const { formatMessage } = useIntl();
  // Hides the section when the payment covers extras alone. One due ticket is enough to show it,
  // and then every passenger is listed, including those without a due ticket.
  if (!passengers.some(({ tickets }) => tickets.some(({ isDue }) => isDue))) return null;
  return (
    <Section title={formatMessage({ id: 'flights.passengers.title', defaultMessage: '乘机人' })}>
      {passengers.map((passenger, index) => (
        <PassengerItem key={passenger.passengerInfo.passengerId ?? index} passenger={passenger} />
      ))}
      {contact?.name ? (
        <View style={styles.contact}>
          <Fact
            isSmall
            label={formatMessage({ id: 'flights.confirm.contact', defaultMessage: '联系人姓名&电话' })}
          >
            {contact.name} {contact.telephone}
          </Fact>
        </View>
      ) : null}
    </Section>
  );
}

function PassengerItem({ passenger }: { passenger: DuePassenger }) {
  const { passengerInfo, tickets } = passenger;
  // Both are undefined without `documentInfo`, and the line for the document is then left out.
  const { docType, docId } = passengerInfo.documentInfo ?? {};
  // The entries are functions, so the name is looked up at render time. An unknown or missing type
  // gives undefined, and no tag appears.
  const type = passengerTypes[passengerInfo.type ?? '']?.();
  // Adds fare, surcharge and tax over the due tickets: two flights at 900 with a surcharge of 50
  // each make 1900. Missing prices count as 0.
  const amount = sumYuan(
    ...tickets
      .filter(({ isDue }) => isDue)
      .flatMap(({ salePrice: { price = 0, yq = 0, tax = 0 } = {} }) => [price, yq, tax]),
  );
  // The amount is left out at 0, so a passenger whose tickets are already paid doesn't appear with
  // a price of zero.
  return (
    <View style={styles.passenger}>
      <View style={styles.words}>
        <View style={styles.heading}>
          <Text style={styles.name}>{passengerNameOf(passengerInfo)}</Text>
          {type ? <FlightOrderTag>{type}</FlightOrderTag> : null}
        </View>
        {docType && docId ? (
          <Text style={styles.document}>
            {formatCertificateType(docType)} {docId}
          </Text>
        ) : null}
      </View>
      {amount > 0 ? <Text style={styles.amount}>{plainYuan(amount)}</Text> : null}
    </View>
  );
}

/**
 * `words` takes the free width, which keeps the amount at the right edge.
 */
const styles = createStyle({
  passenger: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 2 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { text: 'title', flexShrink: 1 },
  document: { text: 'hint' },
  amount: { text: 'title' },
  contact: { paddingTop: 12, borderTopWidth: 0.5, borderColor: '$colorBorder' },
});
