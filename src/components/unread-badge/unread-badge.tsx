import { useState } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { loginIntercept } from '@/app/shell/login-intercept';
import { Icon } from '@/components/icon/icon';
import { useIntl } from '@/i18n/intl';
import { Badge } from '@/kit/badge/badge';
import { PressArea } from '@/kit/press-area';
import { NavigationService, useFocus } from '@/platform/navigation';
import { getApiBasicNoticeStationLetterCount } from '@/services/basic';
import { ignoreRequestError } from '@/services/ignore-request-error';
import { createStyle } from '@/utils/theme';

interface UnreadBadgeProps {
  wrapStyle?: StyleProp<ViewStyle>;
  badgeIconStyle?: StyleProp<TextStyle>;
}

/** The way to the message centre, with the number of letters that the user hasn't read. */
export function UnreadBadge({ wrapStyle, badgeIconStyle }: UnreadBadgeProps) {
  const { formatMessage } = useIntl();
  const { user } = useCommonData();
  const [count, setCount] = useState(0);
  const loggedIn = !!user?.id;

  useFocus(() => {
    if (!loggedIn) return setCount(0);
    getApiBasicNoticeStationLetterCount()
      .then(({ unReadCount = 0 }) => setCount(unReadCount))
      .catch(ignoreRequestError);
  });

  return (
    <PressArea
      aria-label={formatMessage({ id: 'common.viewMoreModal.messageBtn', defaultMessage: '消息' })}
      onPress={() => (loggedIn ? NavigationService.navigate('MessageCenter') : loginIntercept(true))}
      style={({ pressed }) => [wrapStyle, pressed && styles.pressed]}
    >
      <Badge text={count} containerStyle={styles.count}>
        <Icon type="message-box" style={[styles.icon, badgeIconStyle]} />
      </Badge>
    </PressArea>
  );
}

const styles = createStyle({
  icon: { width: 26, height: 26, color: '$colorIconBase' },
  count: { top: -1, right: 6 },
  pressed: { opacity: 0.4 },
});
