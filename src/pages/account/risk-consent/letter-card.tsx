/*
 * Renders the consent letter in the current language, with its version and date at the end.
 * Paragraphs that start with a digit, such as '1. …', stay quiet, while introductions and section
 * titles get the heavier weight. The text itself is the React key, so no two paragraphs of one
 * language may be equal.
 */
import { Text, View } from 'react-native';
import { Section } from '@/components/page/section';
import { useIntl } from '@/i18n/intl';
import { createStyle } from '@/utils/theme';
import { getLetter } from './letter';

export function LetterCard() {
  const { formatMessage, locale } = useIntl();
  return (
    <Section>
      {getLetter(locale).map(paragraph => (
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
    </Section>
  );
}

const styles = createStyle({
  text: { text: 'quiet' },
  strong: { fontWeight: '500' },
  date: { alignItems: 'flex-end', marginTop: 12 },
});
