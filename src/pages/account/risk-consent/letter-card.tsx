import { Text, View } from 'react-native';
import { settingsStyle } from '@/components/settings/settings-style';
import { useIntl } from '@/i18n/intl';
import { createStyle } from '@/utils/theme';
import { letterIn } from './letter';

/** The letter that the member signs. */
export function LetterCard() {
  const { formatMessage, locale } = useIntl();
  return (
    <View style={[settingsStyle.card, styles.card]}>
      {letterIn(locale).map(paragraph => (
        <Text key={paragraph} style={[styles.text, !/^\d/.test(paragraph) && styles.strong]}>
          {`\u2003\u2003${paragraph}`}
        </Text>
      ))}
      <View style={styles.date}>
        <Text style={[styles.text, styles.strong]}>
          {formatMessage({ id: 'app.riskConsent.version', defaultMessage: '版本：v2.0' })}
        </Text>
        <Text style={[styles.text, styles.strong]}>
          {formatMessage({ id: 'app.riskConsent.date', defaultMessage: '2025年11月17日' })}
        </Text>
      </View>
    </View>
  );
}

const styles = createStyle({
  card: { gap: 8, minHeight: 300, padding: 12 },
  text: { text: 'quiet' },
  strong: { fontWeight: '600' },
  date: { alignItems: 'flex-end', marginTop: 12 },
});
