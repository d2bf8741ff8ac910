import { View } from 'react-native';
import { STAGE_NAMES, stagesPassed } from '@/components/trip/trip-status';
import { FormattedMessage } from '@/i18n/intl';
import { createStyle } from '@/utils/theme';

/** Progress of a trip. Hidden from screen readers: after the status, the names of all stages would sound like more of it. */
export function TripStatusBar({ status }: { status?: string }) {
  const passed = stagesPassed(status);
  return (
    <View aria-hidden style={styles.bar}>
      {STAGE_NAMES.map((name, stage) => (
        <View key={name.id} style={styles.stage}>
          {stage > 0 ? <View style={[styles.track, stage < passed && styles.passed]} /> : null}
          <FormattedMessage {...name} maxFontSizeMultiplier={1} style={styles.name} />
          <View style={[styles.dot, stage < passed && styles.passed]} />
        </View>
      ))}
    </View>
  );
}

const styles = createStyle({
  bar: { flexDirection: 'row', flexShrink: 1, width: 204, minWidth: 180, marginLeft: 'auto' },
  // A stage's name may take two lines.
  stage: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', gap: 6 },
  name: { text: 'tiny', color: '$white', textAlign: 'center' },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  track: {
    position: 'absolute',
    right: '50%',
    bottom: 3,
    width: '100%',
    height: 2,
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  passed: { backgroundColor: '$white' },
});
