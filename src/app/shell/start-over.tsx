import { type MessageDescriptor, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { NavigationService, type PlainRouteName } from '@/platform/navigation';
import { createStyle } from '@/utils/theme';
import { Empty } from './empty';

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
  return (
    <Empty
      imgOpt={{ img: require('@/images/empty/orders.png'), width: 160, height: 160 }}
      emptyLabel={typeof text === 'string' ? text : formatMessage(text)}
      buttonText={
        <Button type="primary" capsule onPress={onPress} style={styles.button}>
          {formatMessage(action)}
        </Button>
      }
    />
  );
}

const styles = createStyle({ button: { minWidth: 120, marginTop: 20 } });
