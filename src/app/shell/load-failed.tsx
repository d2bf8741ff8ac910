import { type StyleProp, Text, type ViewStyle } from 'react-native';
import { translate } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { PressArea } from '@/kit/press-area';
import { isUnauthorized, type RequestError, refusalReason } from '@/services/request-error';
import { refetchScreen } from '@/utils/hooks/use-refetch';
import { createStyle } from '@/utils/theme';
import { Empty } from './empty';
import { openLogin } from './login-intercept';

const size = { width: 160, height: 160 };
const pictures = {
  offline: { img: require('@/images/empty/network.png'), ...size },
  refused: { img: require('@/images/empty/content.png'), ...size },
};

interface LoadFailedProps {
  /** Without one, a network error is shown. */
  error?: RequestError;
  onRetry: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Replaces content that couldn't be loaded: `if (error) return <LoadFailed error={error} onRetry={refresh} />`.
 * Shows the reason and a button to log in or retry.
 */
export function LoadFailed({ error, onRetry, style }: LoadFailedProps) {
  const remedy = remedyFor(error, onRetry);
  return (
    <Empty
      style={style}
      imgOpt={refusalReason(error) ? pictures.refused : pictures.offline}
      emptyLabel={loadFailureText(error)}
      textStyle={styles.text}
      buttonText={
        <Button type="primary" capsule onPress={remedy.onPress} style={styles.button}>
          {remedy.text}
        </Button>
      }
    />
  );
}

/** Returns the back end's reason, or a message about the network. */
export const loadFailureText = (error?: RequestError) =>
  refusalReason(error) ?? translate('app.loadFailed', '页面加载失败，请检查网络后重试');

/** Retries a part of the screen, and others that may have failed too, without a button of their own. */
export const retryWith = (onRetry: () => void) => () => {
  refetchScreen({ isRetry: true });
  onRetry();
};

/** Returns a button to log in or retry. Also retries after a final refusal: the back end may refuse everything for a moment. */
export const remedyFor = (error: RequestError | undefined, onRetry: () => void) =>
  isUnauthorized(error)
    ? { text: translate('app.login.now', '立即登录'), onPress: () => openLogin() }
    : { text: translate('app.retry', '重试'), onPress: retryWith(onRetry) };

/** Like `loadFailureText`, for a line that can be pressed to retry. */
export const retryText = (error: RequestError) =>
  refusalReason(error) ?? translate('flights.confirm.retry', '加载失败，点击重试');

interface RetryLineProps {
  error: RequestError;
  onRetry: () => void;
  /** Text colour. */
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** A one-line variant of `LoadFailed`, for a part of a page. */
export const RetryLine = ({ error, onRetry, color, style }: RetryLineProps) => (
  <PressArea hitSlop={8} onPress={remedyFor(error, onRetry).onPress} style={[styles.line, style]}>
    <Text style={[styles.lineText, !!color && { color }]}>{retryText(error)}</Text>
  </PressArea>
);

const styles = createStyle({
  line: { alignItems: 'center', justifyContent: 'center', minHeight: 24 },
  lineText: { text: 'small', color: '$primaryColor' },
  text: { marginTop: 8 },
  button: { minWidth: 120, marginTop: 20 },
});
