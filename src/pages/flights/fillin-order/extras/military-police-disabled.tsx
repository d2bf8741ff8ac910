/*
 * Asks for the type and number of the certificate. Both live in `jjcInfo` of the booking context
 * rather than in local state, so other parts of the order form can read them: `findBookingFault`
 * requires the number for fares with the matching flag, and `toBookRequest` adds both to each
 * passenger of a 'POLICE' ticket.
 */
import { Text, View } from 'react-native';
import { useFlightBooking } from '@/components/flight/flight-context';
import { Section } from '@/components/page/section';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Radio } from '@/kit/radio/radio';
import { removeSpaces } from '@/utils/remove-spaces';
import { extrasStyles as styles } from './extras-styles';
import { StoredInput } from './stored-input';

/** The certificate of disabled soldiers and police officers. */
export function MilitaryPoliceDisabled() {
  const { formatMessage } = useIntl();
  const { order, updateJjcInfo } = useFlightBooking();
  // 'GM' appears selected before anything is stored. Both handlers below pass the type and the
  // number together, so typing a number also stores the preselected type, and switching the type
  // keeps the number already typed.
  const { type = 'GM', idNo = '' } = order.jjcInfo ?? {};
  // Serves as the visible label, the placeholder and the accessibility label of the input, which
  // keeps the three the same.
  const number = formatMessage({ id: 'flights.certificate.number', defaultMessage: '证件号' });
  return (
    <Section title={formatMessage({ id: 'flights.certificate.title', defaultMessage: '军残/警残' })}>
      <View style={[styles.field, { justifyContent: 'space-between' }]}>
        <FormattedMessage id="flights.certificate.type" defaultMessage="证件类型" style={styles.label} />
        <Radio.Group<'GM' | 'JC'> value={type} onChange={chosen => updateJjcInfo({ type: chosen, idNo })}>
          <Radio value="GM" position="left">
            {formatMessage({ id: 'flights.certificate.soldier', defaultMessage: ' 军残证' })}
          </Radio>
          <Radio value="JC" position="left">
            {formatMessage({ id: 'flights.certificate.police', defaultMessage: ' 警残证' })}
          </Radio>
        </Radio.Group>
      </View>
      <View style={styles.field}>
        <Text style={styles.label}>
          {number}
          <Text style={styles.star}> *</Text>
        </Text>
        <StoredInput
          value={idNo}
          onChange={typed => updateJjcInfo({ type, idNo: removeSpaces(typed) })}
          aria-label={number}
          placeholder={number}
          autoCapitalize="characters"
          autoCorrect={false}
        />
      </View>
      <FormattedMessage
        id="flights.certificate.note"
        defaultMessage="请输入正确的证件号码，以免造成出行上的不便，敬请谅解"
        style={styles.reminder}
      />
    </Section>
  );
}
