/*
 * Logs in with an account name and a password, and with the text of a picture once the back end
 * asks for one. The form passes its values to logIn, which first asks whether this name needs a
 * captcha, then sends the login, and at last tells the session. The captcha's text comes from the
 * form, but its token comes from ImageCaptcha through state, and both go out in the same request.
 * LockNotice stands below the form and loads its own figures.
 */
import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { SERVICE_PHONE } from '@/app/shell/contact-sheet';
import { useSession } from '@/app/shell/session';
import { ImageCaptcha } from '@/components/account-form/image-captcha';
import { useForm } from '@/components/form/use-form';
import { Icon } from '@/components/icon/icon';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { isNative } from '@/kit/platform';
import { NavigationService } from '@/platform/navigation';
import { appStorage } from '@/platform/storage';
import { captchaChallenge, getLock, login } from '@/services/login';
import { IMG_CAPTCHA_REG } from '@/utils/constants/patterns';
import { getDfpToken } from '@/utils/dfp-token';
import { useRecord } from '@/utils/hooks/use-record';
import { md5 } from '@/utils/md5';
import { createStyle, themes } from '@/utils/theme';
import { LOGIN_MOBILE_KEY } from './quick-login';

/** Storage key of the last account name, which the form starts with. */
const LOGIN_ACCOUNT_KEY = 'LOGIN_ACCOUNT';

interface AccountValues {
  /**
   * Stays undefined while the captcha field isn't shown, and the login is then sent without it.
   */
  identify: string;
  /** Text of the picture, if the back end requires it. */
  captcha?: string;
  password: string;
}

export function AccountLogin() {
  const { formatMessage } = useIntl();
  const { loginOk } = useSession();
  const form = useForm<AccountValues>();
  // Goes from false to true only, so once shown, the captcha field stays until the form is
  // unmounted.
  const [needsCaptcha, setNeedsCaptcha] = useState(false);
  // Handed up by ImageCaptcha, and sent with the typed text.
  const [token, setToken] = useState('');

  // Relies on useForm returning the same object at each render. With a new one, the effect would
  // run again and put the stored name over what the user has typed.
  useEffect(() => {
    appStorage.getMultiple([LOGIN_ACCOUNT_KEY, LOGIN_MOBILE_KEY]).then(stored => {
      // The first value that isn't empty wins. If only LOGIN_MOBILE is stored, as 13900001001, the
      // form starts with that number, and with nothing stored it stays empty.
      const identify = stored.map(([, value]) => value).find(Boolean);
      if (identify) form.setFieldsValue({ identify });
    });
  }, [form]);

  async function logIn({ identify, captcha, password }: AccountValues) {
    // Asks only while the field is hidden. If a captcha is needed, this press just reveals the
    // field, and the user must press again after filling it in. From then on the question is
    // skipped and the login is sent directly.
    if (!needsCaptcha && (await captchaChallenge({ identify }))) {
      setNeedsCaptcha(true);
      return;
    }
    // The device token is awaited while the argument is built, so login isn't called if that
    // fails. The password goes out as its MD5 hash. If login throws, neither the storing nor
    // loginOk below runs, so a mistyped name isn't remembered.
    await login({ identify, password: md5(password), captcha, token, dfpToken: await getDfpToken() });
    // Others may use the same browser.
    if (isNative) appStorage.set(LOGIN_ACCOUNT_KEY, identify).catch(() => {});
    // The storing above isn't awaited and its errors are dropped, so it can neither delay nor fail
    // the login.
    await loginOk();
  }

  return (
    <>
      <form.Card>
        <form.Text
          name="identify"
          placeholder={{ id: 'user.login.identify', defaultMessage: '账号/用户名/邮箱' }}
          required={{ id: 'user.login.pleaseEnterIdentify', defaultMessage: '请输入手机号码/用户名/邮箱' }}
          fieldProps={{ autoCapitalize: 'none', autoCorrect: false, autoComplete: 'username' }}
        />
        {needsCaptcha ? (
          <form.Text
            name="captcha"
            placeholder={{ id: 'user.common.imageVerificationCode', defaultMessage: '图形验证码' }}
            required={{
              id: 'user.common.pleaseEnterImageVerificationCode',
              defaultMessage: '请输入图形验证码',
            }}
            rules={{
              pattern: IMG_CAPTCHA_REG,
              message: {
                id: 'user.common.pleaseEnterTheRightImageVerificationCode',
                defaultMessage: '请输入正确的图形验证码',
              },
            }}
            fieldProps={{
              maxLength: 4,
              autoCapitalize: 'none',
              autoCorrect: false,
              extra: <ImageCaptcha getToken={setToken} />,
            }}
          />
        ) : null}
        <form.Text
          passwdField
          name="password"
          placeholder={{ id: 'user.common.password', defaultMessage: '密码' }}
          required={{ id: 'user.common.pleaseEnterPassword', defaultMessage: '请输入密码' }}
          fieldProps={{ autoComplete: 'current-password' }}
        />
      </form.Card>
      <FormattedMessage
        id="user.forgetPassword.forgetPassword"
        defaultMessage="忘记密码"
        role="link"
        onPress={() => NavigationService.navigate('ForgetPassword')}
        style={styles.forgotten}
      />
      {/* The captcha's row is added last, but shown in the middle. Its error comes before the password's. */}
      <form.Submit names={['identify', 'captcha', 'password']} onSubmit={logIn}>
        {formatMessage({ id: 'user.common.login', defaultMessage: '登录' })}
      </form.Submit>
      <LockNotice />
    </>
  );
}

/** Warns that wrong passwords lock the account. */
function LockNotice() {
  const { formatMessage } = useIntl();
  // The text falls back to 3 attempts and 24 hours while there is no answer, and also where a
  // figure is 0 or missing. An answer of 5 and 2 gives “输入错误5次” and “2小时以后”.
  const { answer } = useRecord(getLock, {}, { hasToast: true });
  return (
    <View style={styles.notice}>
      <Icon type="exclamation" size={16} color={themes.$statusBasic} />
      <Text style={styles.noticeText}>
        {formatMessage(
          {
            id: 'app.login.lockNotice',
            defaultMessage:
              '温馨提示：您的登录密码如果输入错误{errorNum}次，账号将被自动锁定，{lockHour}小时以后账号将会自动解锁。如有疑问请致电：',
          },
          { errorNum: answer?.errorNum || 3, lockHour: answer?.lockHour || 24 },
        )}
        <Text style={styles.phone}>{SERVICE_PHONE}</Text>
      </Text>
    </View>
  );
}

const styles = createStyle({
  forgotten: { text: 'note', alignSelf: 'flex-end', paddingVertical: 12 },
  notice: { flexDirection: 'row', gap: 6, marginTop: 24 },
  noticeText: { text: 'note', flex: 1 },
  phone: { color: '$primaryColor' },
});
