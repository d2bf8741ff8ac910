/*
 * Small right-aligned line that tells when a code was used; the time is formatted before it enters
 * the translated message.
 */
import { FormattedMessage } from '@/i18n/intl';
import { formatDate } from '@/utils/dates';
import { createStyle } from '@/utils/theme';

export const UsedAt = ({ time }: { time?: number }) => (
  <FormattedMessage
    id="orders.code.usedAt"
    defaultMessage="{time} 已使用"
    values={{ time: formatDate(time) }}
    style={styles.time}
  />
);

const styles = createStyle({ time: { text: 'hint', textAlign: 'right' } });
