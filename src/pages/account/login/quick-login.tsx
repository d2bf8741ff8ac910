/*
 * Logs in with a mobile number and a code sent by SMS, in two separate flows over one form. To get
 * a code, askForCode checks the number and opens the puzzle, and the solved puzzle's token goes to
 * sendCode, which requests the SMS and starts the countdown. To log in, logIn checks the
 * agreement, sends the values and passes the answer to the session. The flows share the number and
 * the area code.
 */
import { useEffect, useRef, useState } from 'react';
import { isLoggedIn, useSession } from '@/app/shell/session';
import { Agreement } from '@/components/account-form/agreement';
import { AreaCodeMobile } from '@/components/account-form/area-code-mobile';
import { SliderCaptcha } from '@/components/account-form/slider-captcha';
import type { SmsCodeButtonHandle } from '@/components/account-form/sms-code-button';
import { SmsCodeRow } from '@/components/account-form/sms-code-row';
import { useForm } from '@/components/form/use-form';
import { useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { isNative } from '@/kit/platform';
import { Toast } from '@/kit/toast/toast';
import { appStorage } from '@/platform/storage';
import { loginBySms, sendSmsForQuickLogin } from '@/services/login';
import { quietly } from '@/services/quietly';
import { RequestError } from '@/services/request-error';
import type { LoginAnswer } from '@/services/types/login';
import { DEFAULT_AREA_CODE_MOBILE } from '@/utils/constants/addresses';
import { MOBILE_NUMBER_REG } from '@/utils/constants/patterns';
import { getDfpToken } from '@/utils/dfp-token';
import { useSubmit } from '@/utils/hooks/use-submit';

/** Storage key of the last mobile number, which the form starts with. */
export const LOGIN_MOBILE_KEY = 'LOGIN_MOBILE';

/** Disables the button after a failed login, in milliseconds. */
const RETRY_DELAY = 3500;

/** Login with a mobile number and an SMS code. A new number creates an account. */
export function QuickLogin() {
  const { formatMessage } = useIntl();
  const { loginOk } = useSession();
  const form = useForm<{ mobile: string; smsCode: string }>();
  // Kept outside the form, because AreaCodeMobile reports it through setPrefix. Both the SMS
  // request and the login send it.
  const [prefix, setPrefix] = useState<string | number>(DEFAULT_AREA_CODE_MOBILE.value);
  const [isAgreed, setIsAgreed] = useState(false);
  const [isSolving, setIsSolving] = useState(false);
  const [isBlocked, setIsBlocked] = useState(false);
  const smsButton = useRef<SmsCodeButtonHandle>(null);

  useEffect(() => {
    appStorage.get(LOGIN_MOBILE_KEY).then(mobile => {
      if (mobile) form.setFieldsValue({ mobile });
    });
  }, [form]);

  // The user must solve a puzzle before the code is sent.
  async function askForCode() {
    // Checks the number alone, since the code is still empty at this point. Without valid values
    // the puzzle stays closed.
    const { values } = await form.submitFields(['mobile']);
    if (values) setIsSolving(true);
  }
  const [sendCode, isSending] = useSubmit(async (token: string) => {
    // Closes the puzzle before the request, so a refused SMS needs a new puzzle and a new token.
    setIsSolving(false);
    // The puzzle passes on only its token, so the number, checked in askForCode, is read from the
    // form again.
    const { mobile = '' } = form.getFieldsValue();
    // The countdown starts only after the SMS request has succeeded. The optional call also skips
    // its argument: without a mounted SmsCodeRow, no SMS would be requested.
    smsButton.current?.startCountdown(await sendSmsForQuickLogin({ mobile, token, prefix }));
  });

  async function logIn({ mobile, smsCode }: { mobile: string; smsCode: string }) {
    // Returns before the try block, so a forgotten agreement doesn't block the button.
    if (!isAgreed) {
      Toast.info(
        formatMessage({ id: 'app.login.notAgreed', defaultMessage: '您还未同意网站声明及隐私条款！' }),
      );
      return;
    }
    try {
      const login = { mobile, smsCode, prefix, dfpToken: await getDfpToken() };
      const answer = await quietly(() => loginBySms(login)).catch(async (error): Promise<LoginAnswer> => {
        // If only the response was lost, now or earlier, the user is logged in, and the code doesn't work again.
        if (await isLoggedIn(mobile)) return {};
        // The message of a RequestError is shown here. Other errors are only passed on.
        if (error instanceof RequestError) Toast.info(error.message);
        throw error;
      });
      // Others may use the same browser.
      if (isNative) appStorage.set(LOGIN_MOBILE_KEY, mobile).catch(() => {});
      // After a lost response the answer is an empty object, so loginOk can't count on its fields.
      await loginOk(answer);
    } catch (error) {
      // Reached when the device token, the login or loginOk fails. The error is thrown on after
      // the timer starts, so that the form learns of the failure as well.
      setIsBlocked(true);
      setTimeout(() => setIsBlocked(false), RETRY_DELAY);
      throw error;
    }
  }

  return (
    <>
      <form.Card>
        <form.Text
          name="mobile"
          label={<AreaCodeMobile setMobilePre={setPrefix} />}
          placeholder={{ id: 'user.common.phoneNumber', defaultMessage: '手机号' }}
          required={{ id: 'user.common.pleaseEnterPhoneNumber', defaultMessage: '请输入手机号' }}
          rules={{
            pattern: MOBILE_NUMBER_REG,
            message: {
              id: 'user.common.pleaseEnterTheRightPhoneNumber',
              defaultMessage: '请输入正确格式的手机号',
            },
          }}
          fieldProps={{ maxLength: 11, keyboardType: 'phone-pad', autoComplete: 'tel' }}
        />
        <SmsCodeRow ref={smsButton} onSendSms={askForCode} />
      </form.Card>
      <Agreement checked={isAgreed} onChange={setIsAgreed} />
      <form.Submit disabled={isBlocked} onSubmit={logIn}>
        {formatMessage({ id: 'user.common.login', defaultMessage: '登录' })}
      </form.Submit>
      <SliderCaptcha visible={isSolving} onClose={() => setIsSolving(false)} passCallBack={sendCode} />
      <Loading toast visible={isSending} />
    </>
  );
}
