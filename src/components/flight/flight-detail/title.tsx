import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';
import { FormattedMessage, type MessageDescriptor } from '@/i18n/intl';
import { createStyle } from '@/utils/theme';

const LINE_COLORS = ['rgba(51, 51, 51, 0)', 'rgba(51, 51, 51, 0.25)'] as const;
const LEFT = { x: 0, y: 0 };
const RIGHT = { x: 1, y: 0 };

/** Heading of a group of fares, between two lines. */
export const Title = ({ title }: { title: MessageDescriptor }) => (
  <View accessible role="heading" style={styles.heading}>
    <LinearGradient colors={LINE_COLORS} start={LEFT} end={RIGHT} style={styles.rule} />
    <FormattedMessage {...title} style={styles.text} />
    <LinearGradient colors={LINE_COLORS} start={RIGHT} end={LEFT} style={styles.rule} />
  </View>
);

const styles = createStyle({
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 12, marginBottom: 16 },
  rule: { flex: 1, height: 1 },
  text: { text: 'body', flexShrink: 1, color: '$darkGray', textAlign: 'center' },
});
