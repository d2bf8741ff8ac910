/*
 * Closes the account in two stages on one screen. `Notice` comes first and asks for the agreement;
 * its button switches to `MobileProofForm`, which sends the SMS code and submits it. The agreement
 * is kept in the route parameters and the stage in local state. After `closeAccount` succeeds, a
 * dialog reports the result.
 */
import { useState } from 'react';
import { RecordView } from '@/app/shell/record-view';
import { number, useRouteParams } from '@/app/shell/route-params';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { LoginLayout } from '@/components/account-form/login-layout';
import { MobileProofForm } from '@/components/account-form/mobile-proof-form';
import { useIntl } from '@/i18n/intl';
import { postApiBasicUserSendDestroySms } from '@/services/basic';
import { CANCEL_REASONS } from '@/utils/constants/cancel-reasons';
import { successModal } from '@/utils/dialogs';
import { useCloseAccount } from '../use-close-account';
import { Notice } from './notice';

/** Fields that the back end requires, but this screen doesn't ask for. */
const DEFAULTS = {
  cancelReason: '其他',
  reasonType: CANCEL_REASONS.map(({ value }) => value),
  memberSignature: '签名',
};

/**
 * A number stands for the yes or no: 1 means agreed, while 0 and a missing value both count as not
 * agreed.
 */
export const params = { confirm: number };

/** Closes the account with an SMS code. `Cancellation` does it with a signature. */
export default function DestroyAccount() {
  const { formatMessage } = useIntl();
  const { confirm } = useRouteParams(params);
  // Gives a record, not a plain user, so `RecordView` unwraps it and the form gets a loaded user's
  // mobile number.
  const user = useLoginOnly();
  const closeAccount = useCloseAccount();
  // Starts at the notice on every new mount. Within this component nothing sets it back to false,
  // so the form stays once it is reached.
  const [isVerifying, setIsVerifying] = useState(false);

  return (
    <LoginLayout
      title={formatMessage({ id: 'user.destroyAccount.logoutAccount', defaultMessage: '注销账号' })}
    >
      <RecordView record={user}>
        {({ mobile = '' }) =>
          isVerifying ? (
            <MobileProofForm
              needsCaptcha
              mobile={mobile}
              pictureText={{ id: 'user.common.imageVerificationCode', defaultMessage: '图形验证码' }}
              onSendSms={({ captcha, token }) => postApiBasicUserSendDestroySms({ mobile, captcha, token })}
              submitText={formatMessage({
                id: 'user.destroyAccount.completeLogout',
                defaultMessage: '完成注销',
              })}
              onSubmit={async ({ smsCode }) => {
                // Awaited so that the success dialog appears only after the account is closed. A
                // rejection passes to the form, and the dialog is skipped. `DEFAULTS` fills the
                // fields other than the code.
                await closeAccount({ ...DEFAULTS, smsCode });
                successModal(
                  formatMessage({ id: 'user.destroyAccount.logoutSuccessful', defaultMessage: '注销成功' }),
                  formatMessage({
                    id: 'user.destroyAccount.pleaseRegisterAgain',
                    defaultMessage: '感谢您的使用！若有需要请重新注册。',
                  }),
                  undefined,
                  { activeOk: true },
                );
              }}
            />
          ) : (
            <Notice mobile={mobile} isAgreed={!!confirm} onContinue={() => setIsVerifying(true)} />
          )
        }
      </RecordView>
    </LoginLayout>
  );
}
