import { ActivityIndicator, View } from 'react-native';
import { LoadFailed } from '@/app/shell/load-failed';
import { createStyle, themes } from '@/utils/theme';

/** Stands in place of a screen whose code loads, or which can't be loaded or drawn. */
export const waiting = {
  Loading: () => (
    <View style={[styles.page, styles.loading]}>
      <ActivityIndicator color={themes.$primaryColor} />
    </View>
  ),
  Failed: ({ onRetry }: { onRetry: () => void }) => <LoadFailed onRetry={onRetry} style={styles.page} />,
};

const styles = createStyle({
  page: { flex: 1, backgroundColor: '$colorBackground' },
  loading: { justifyContent: 'center' },
});
