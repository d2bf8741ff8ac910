import type { StyleProp, ViewStyle } from 'react-native';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { createStyle } from '@/utils/theme';
import { Empty } from './empty';

const picture = { img: require('@/images/empty/network.png'), width: 160, height: 160 };

/** Stands in place of what could not be loaded: `if (failed) return <LoadFailed onRetry={load} />`. */
export function LoadFailed({ onRetry, style }: { onRetry: () => void; style?: StyleProp<ViewStyle> }) {
  const { formatMessage } = useIntl();
  return (
    <Empty
      style={style}
      imgOpt={picture}
      emptyLabel={<FormattedMessage id="app.loadFailed" defaultMessage="页面加载失败，请检查网络后重试" />}
      textStyle={styles.text}
      buttonText={
        <Button type="primary" capsule onPress={onRetry} style={styles.button}>
          {formatMessage({ id: 'app.retry', defaultMessage: '重试' })}
        </Button>
      }
    />
  );
}

const styles = createStyle({
  text: { marginTop: 8 },
  button: { minWidth: 120, marginTop: 20 },
});
