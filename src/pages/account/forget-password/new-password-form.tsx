/*
 * Sets the new password for a mobile number that was verified before. The form hands the typed
 * password to `reset`, which sends its digest together with the number and token from `verified`.
 * A success disables the button, shows a message and passes `leave` to it as a callback.
 */
import { useState } from 'react';
import { type NewPassword, NewPasswordRows } from '@/components/account-form/new-password-rows';
import { useForm } from '@/components/form/use-form';
import { useIntl } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { useLeave } from '@/platform/navigation';
import type { VerifiedMobile } from '@/services/types/user';
import { postApiUserWebPasswordResetBySmsVerifyToken } from '@/services/user';
import { md5 } from '@/utils/md5';

export function NewPasswordForm({ verified }: { verified: VerifiedMobile }) {
  const { formatMessage } = useIntl();
  const leave = useLeave();
  const form = useForm<NewPassword>();
  /** Disables the button, because the verification works only once. */
  const [isReset, setIsReset] = useState(false);

  async function reset({ password }: NewPassword) {
    const { mobile, verifyToken } = verified;
    // The digest is sent as both `password` and `confirm`, so the request can't reveal that the
    // two typed values differ. The form rows have to settle that before `reset` runs.
    const digest = md5(password);
    const isDone = await postApiUserWebPasswordResetBySmsVerifyToken({
      password: digest,
      confirm: digest,
      receiver: mobile,
      mobile,
      verifyToken,
    });
    // A `false` answer leaves the button enabled, and the user can submit again with the same
    // token.
    if (!isDone) return;
    // Set before the message appears, so the button is already disabled while the message is
    // visible.
    setIsReset(true);
    const message = formatMessage({ id: 'user.forgetPassword.resetSuccess', defaultMessage: '重置成功' });
    Toast.info(message, 2, leave);
  }

  return (
    <>
      <form.Card>
        <NewPasswordRows
          form={form}
          placeholder={{ id: 'user.forgetPassword.password', defaultMessage: '密码' }}
          required={{ id: 'user.forgetPassword.pleaseSetPassword', defaultMessage: '请设置密码' }}
        />
      </form.Card>
      <form.Submit disabled={isReset} onSubmit={reset}>
        {formatMessage({ id: 'user.forgetPassword.complete', defaultMessage: '完成' })}
      </form.Submit>
    </>
  );
}
