/*
 * Shows one of two forms in the same layout, depending on whether `verified` is set. The first
 * form sends the SMS and exchanges its code for a `VerifiedMobile`. Storing that answer replaces
 * the first form with the second, which needs it to authorise the new password.
 */
import { useState } from 'react';
import { LoginLayout } from '@/components/account-form/login-layout';
import { MobileProofForm } from '@/components/account-form/mobile-proof-form';
import { useIntl } from '@/i18n/intl';
import type { VerifiedMobile } from '@/services/types/user';
import { postApiUserWebPasswordResetSmsCodeVerify, postApiUserWebPasswordSendSms } from '@/services/user';
import { NewPasswordForm } from './new-password-form';

/** Verifies the mobile number, then sets a new password. */
export default function ForgetPassword() {
  const { formatMessage } = useIntl();
  // Kept in this component's state alone, so a user who leaves and returns verifies the number
  // again. If the verification request rejects, `setVerified` isn't reached and the first form
  // stays.
  const [verified, setVerified] = useState<VerifiedMobile>();
  return (
    <LoginLayout
      title={formatMessage({ id: 'user.forgetPassword.forgetPassword', defaultMessage: '忘记密码' })}
    >
      {verified ? (
        <NewPasswordForm verified={verified} />
      ) : (
        <MobileProofForm
          submitText={formatMessage({ id: 'user.updatePhone.nextStep', defaultMessage: '下一步' })}
          onSendSms={({ prefix, ...proof }) =>
            postApiUserWebPasswordSendSms({ ...proof, mobilePrefix: prefix })
          }
          onSubmit={async ({ mobile, smsCode, token, prefix }) =>
            setVerified(
              await postApiUserWebPasswordResetSmsCodeVerify({
                mobile,
                smsCode,
                token,
                mobilePrefix: prefix,
              }),
            )
          }
        />
      )}
    </LoginLayout>
  );
}
