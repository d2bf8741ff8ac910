/*
 * Asks for a mobile number and an SMS code, and links the number to finish a login that began with
 * a third-party account. `MobileProofForm` collects the input and calls the two requests; after a
 * successful link, `loginOk` completes the login in the app.
 */
import { isLoggedIn, useSession } from '@/app/shell/session';
import { LoginLayout } from '@/components/account-form/login-layout';
import { MobileProofForm } from '@/components/account-form/mobile-proof-form';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import {
  postApiUserWebThirdPartBindMobileBySmsCode,
  postApiUserWebThirdPartBindMobileSendSmsCode,
} from '@/services/user';
import { createStyle } from '@/utils/theme';

/** Links a mobile number to a WeChat account, which completes the login. */
export default function BindAccount() {
  const { formatMessage } = useIntl();
  const { loginOk } = useSession();
  return (
    <LoginLayout title={formatMessage({ id: 'user.bindAccount.bindPhone', defaultMessage: '绑定手机' })}>
      <FormattedMessage
        id="user.bindAccount.bindAccountForBetter"
        defaultMessage="为了更好的提供服务，您需要绑定一个账号"
        style={styles.note}
      />
      <MobileProofForm
        submitText={formatMessage({ id: 'user.bindAccount.ok', defaultMessage: '确认' })}
        onSendSms={postApiUserWebThirdPartBindMobileSendSmsCode}
        onSubmit={async ({ mobile, prefix, smsCode }) => {
          // The `catch` is attached to the request alone, so an error from `loginOk` isn't
          // mistaken for a lost response.
          await postApiUserWebThirdPartBindMobileBySmsCode({
            isApp: true,
            mobile,
            prefix,
            smsCode,
            thirdAccountParam: {},
          }).catch(async error => {
            // If only the response was lost, the user is logged in, and the code doesn't work again.
            if (!(await isLoggedIn(mobile))) throw error;
          });
          // Runs after a normal answer and also when `isLoggedIn` confirms the number after an
          // error. A rethrown error skips it, so the session isn't updated for a failed link.
          await loginOk();
        }}
      />
    </LoginLayout>
  );
}

const styles = createStyle({
  note: { text: 'note', marginBottom: 12 },
});
