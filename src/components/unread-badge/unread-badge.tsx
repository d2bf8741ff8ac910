import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { useWithLogin } from '@/app/shell/use-with-login';
import { useIntl } from '@/i18n/intl';
import { Badge } from '@/kit/badge/badge';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import { getApiBasicNoticeStationLetterCount } from '@/services/basic';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';
import { Icon } from '../icon/icon';

/** Icon with the number of unread messages. */
export function UnreadIcon({ style }: { style?: StyleProp<TextStyle> }) {
  const { user } = useCommonData();
  const { answer } = useRecord(getApiBasicNoticeStationLetterCount, user?.id ? {} : undefined, {
    isOnShow: true,
    hasToast: true,
  });
  return (
    <Badge text={answer?.unReadCount} containerStyle={styles.count}>
      <Icon type="message-box" style={[styles.icon, style]} />
    </Badge>
  );
}

interface UnreadBadgeProps {
  wrapStyle?: StyleProp<ViewStyle>;
  badgeIconStyle?: StyleProp<TextStyle>;
}

/** Button that opens the message centre. */
export function UnreadBadge({ wrapStyle, badgeIconStyle }: UnreadBadgeProps) {
  const { formatMessage } = useIntl();
  const withLogin = useWithLogin();
  return (
    <PressArea
      aria-label={formatMessage({ id: 'common.viewMoreModal.messageBtn', defaultMessage: '消息' })}
      onPress={withLogin(() => NavigationService.navigate('MessageCenter'))}
      style={wrapStyle}
    >
      <UnreadIcon style={badgeIconStyle} />
    </PressArea>
  );
}

const styles = createStyle({
  icon: { width: 26, height: 26, color: '$colorIconBase' },
  count: { top: -1, right: 6 },
});
