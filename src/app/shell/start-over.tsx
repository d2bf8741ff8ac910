import { createContext, useContext } from 'react';
import { View } from 'react-native';
import { type MessageDescriptor, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { NavigationService, type PlainRouteName } from '@/platform/navigation';
import { createStyle } from '@/utils/theme';
import { Empty } from './empty';
import { retryWith } from './load-failed';

const RetryContext = createContext<(() => void) | undefined>(undefined);

/** Adds a retry to the `StartOver` in it, because the back end may have refused the record only for a moment. */
export const OfferRetry = RetryContext.Provider;

interface StartOverProps {
  /** The screen on which the user can start again. */
  to?: PlainRouteName;
  /** Overrides `to`. */
  onPress?: () => void;
  /** The reason, as a message or as the back end's text. */
  text?: MessageDescriptor | string;
  action?: MessageDescriptor;
}

/**
 * For a screen whose parameters from the previous screen are missing, for example after a reload:
 * `if (!trip) return <StartOver to="Trip" />`.
 */
export function StartOver({
  to = 'Home',
  onPress = () => NavigationService.returnTo(to),
  text = { id: 'app.startOver', defaultMessage: '页面内容已失效，请重新开始' },
  action = { id: 'app.startOver.action', defaultMessage: '重新开始' },
}: StartOverProps) {
  const { formatMessage } = useIntl();
  const retry = useContext(RetryContext);
  return (
    <Empty
      imgOpt={{ img: require('@/images/empty/orders.png'), width: 160, height: 160 }}
      emptyLabel={typeof text === 'string' ? text : formatMessage(text)}
      buttonText={
        <View style={styles.buttons}>
          <Button type="primary" capsule onPress={onPress}>
            {formatMessage(action)}
          </Button>
          {retry ? (
            <Button capsule onPress={retryWith(retry)}>
              {formatMessage({ id: 'app.retry', defaultMessage: '重试' })}
            </Button>
          ) : null}
        </View>
      }
    />
  );
}

const styles = createStyle({ buttons: { gap: 12, minWidth: 120, marginTop: 20 } });
