/*
 * Marks something as unread with a dot that has no text, so its role and label are what a screen
 * reader can announce.
 */
import { View } from 'react-native';
import { useIntl } from '@/i18n/intl';
import { createStyle } from '@/utils/theme';

export function UnreadDot() {
  const { formatMessage } = useIntl();
  return (
    <View
      role="img"
      aria-label={formatMessage({ id: 'content.letters.unread', defaultMessage: '未读' })}
      style={styles.dot}
    />
  );
}

const styles = createStyle({
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: '$undone' },
});
