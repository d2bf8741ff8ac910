import { FormattedMessage } from '@/i18n/intl';
import { createStyle } from '@/utils/theme';

/** Shows a passenger's mobile number, if there is one. */
export const PassengerMobile = ({ mobile }: { mobile?: string | null }) =>
  mobile ? (
    <FormattedMessage
      id="exchange.people.mobile"
      defaultMessage="手机号：{mobile}"
      values={{ mobile }}
      style={styles.mobile}
    />
  ) : null;

const styles = createStyle({ mobile: { text: 'hint' } });
