import { ActivityIndicator, View } from 'react-native';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { createStyle, themes } from '@/utils/theme';

/** Shown while a screen's code loads. */
export function ScreenLoading() {
  return (
    <View style={styles.page}>
      <ActivityIndicator color={themes.$primaryColor} />
    </View>
  );
}

/** Shown when a screen can't be loaded or drawn. */
export function ScreenFailed({ onRetry }: { onRetry: () => void }) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.page}>
      <FormattedMessage
        id="app.loadFailed"
        defaultMessage="页面加载失败，请检查网络后重试"
        style={styles.text}
      />
      <Button type="primary" onPress={onRetry}>
        {formatMessage({ id: 'app.retry', defaultMessage: '重试' })}
      </Button>
    </View>
  );
}

const styles = createStyle({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    backgroundColor: '$colorBackground',
  },
  text: { color: '$colorTextNote', fontSize: 14 },
});
