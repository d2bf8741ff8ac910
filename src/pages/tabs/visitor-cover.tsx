/*
 * Lays an invisible press area over a tab while the common data holds a user without an id.
 */
import { useCommonData } from '@/app/shell/common-data/common-data';
import { loginIntercept } from '@/app/shell/login-intercept';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { createStyle } from '@/utils/theme';

/** Covers a tab for visitors, so that every press opens the login. */
export function VisitorCover() {
  const { formatMessage } = useIntl();
  const { user } = useCommonData();
  // A user that isn't loaded yet is not treated as a visitor, so nothing blocks the tab in the
  // meantime.
  if (!user || user.id) return null;
  return (
    <PressArea
      aria-label={formatMessage({ id: 'user.home.loginOrSignUp', defaultMessage: '登录/注册' })}
      onPress={() => loginIntercept(true)}
      style={styles.cover}
    />
  );
}

const styles = createStyle({ cover: { position: 'absolute', inset: 0, zIndex: 100 } });
