/*
 * Frames the SMS login with the page around it: a back button, a logo and a heading. It keeps no
 * state and sends no request itself. QuickLogin, rendered inside the layout, holds the fields,
 * talks to the back end and tells the session about the login, so nothing has to be passed down or
 * reported back here. The back button just pops the screen, without logging in.
 */
import { LoginLayout } from '@/components/account-form/login-layout';
import { IconButton } from '@/components/icon/icon-button';
import { CommonImage } from '@/components/image/common-image';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { NavigationService } from '@/platform/navigation';
import { createStyle } from '@/utils/theme';
import { QuickLogin } from './quick-login';

/** Opens when something needs a login, and returns there afterwards. */
export default function Login() {
  const { formatMessage } = useIntl();
  return (
    <LoginLayout
      showsSky
      trackTitle={formatMessage({ id: 'user.common.login', defaultMessage: '登录' })}
      leftContent={
        <IconButton
          icon="left"
          size={25}
          label={formatMessage({ id: 'common.modal.backBtn', defaultMessage: '返回' })}
          onPress={() => NavigationService.pop()}
          iconStyle={styles.back}
        />
      }
    >
      <CommonImage source={require('@/images/logo.png')} style={styles.logo} />
      <FormattedMessage
        id="user.login.quickLogin"
        defaultMessage="快捷登录"
        role="heading"
        style={styles.heading}
      />
      <QuickLogin />
    </LoginLayout>
  );
}

const styles = createStyle({
  back: { color: '$colorIconBase' },
  logo: { width: 132, height: 30, marginTop: 48 },
  heading: { text: 'figure', marginTop: 40, marginBottom: 16 },
});
