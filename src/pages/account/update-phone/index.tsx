/*
 * Changes the mobile number in two steps on one screen. The first form verifies the old number by
 * SMS and receives a token, which is kept in the component's state together with that number. Its
 * presence switches to the second form, which sends the token along with the new number and its
 * code. After the change, the stored login number and the two shared records are updated, and the
 * app returns to the settings.
 */
import { useState } from 'react';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { RecordView } from '@/app/shell/record-view';
import { isLoggedIn } from '@/app/shell/session';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { LoginLayout } from '@/components/account-form/login-layout';
import { MobileProofForm } from '@/components/account-form/mobile-proof-form';
import { useIntl } from '@/i18n/intl';
import { NavigationService, useLeave } from '@/platform/navigation';
import { appStorage } from '@/platform/storage';
import { resetPhone, sendSms, verifyOldPhone } from '@/services/account';
import { showSavedToast } from '@/utils/dialogs';
import { LOGIN_MOBILE_KEY } from '../login/quick-login';

/** Replaces the number that the login form starts with. A login with the old one would create a new account. */
async function replaceLoginMobile(oldMobile: string, mobile: string) {
  const stored = await appStorage.get(LOGIN_MOBILE_KEY);
  // Another stored number is left alone, for example if a different account logged in here last.
  if (stored === oldMobile) await appStorage.set(LOGIN_MOBILE_KEY, mobile);
}

/** Changes the mobile number: verifies the old one, then the new one. */
export default function UpdatePhone() {
  const { formatMessage } = useIntl();
  const user = useLoginOnly();
  const { refresh } = useCommonData();
  const leave = useLeave();
  /** Set once the old number is verified. */
  const [proof, setProof] = useState<{ verifyToken: string; mobile: string }>();

  return (
    <LoginLayout title={formatMessage({ id: 'user.updatePhone.modifyPhone', defaultMessage: '修改手机' })}>
      {proof ? (
        <MobileProofForm
          needsCaptcha
          key="new"
          numberTexts={{
            placeholder: { id: 'user.updatePhone.newPhoneNumber', defaultMessage: '新手机号' },
            required: { id: 'user.updatePhone.pleaseEnterNewPhoneNumber', defaultMessage: '请输入新手机号' },
          }}
          onSendSms={({ mobile, captcha, token, prefix }) =>
            sendSms({ receiver: mobile, captcha, token, mobilePrefix: prefix })
          }
          submitText={formatMessage({ id: 'user.updatePhone.complete', defaultMessage: '完成' })}
          onSubmit={async ({ mobile, captcha, smsCode, prefix }) => {
            // An error doesn't have to mean failure. If the session turns out to belong to the new
            // number, the handler returns true and the steps below run as after a normal answer.
            // The numbers must differ for this check, since with equal ones a positive answer
            // would prove nothing.
            const isDone = await resetPhone({
              receiver: mobile,
              captcha,
              verifyCode: smsCode,
              mobilePrefix: prefix,
              verifyToken: proof.verifyToken,
            }).catch(async error => {
              // If only the response was lost, the number has changed, and the codes don't work again.
              if (mobile !== proof.mobile && (await isLoggedIn(mobile))) return true;
              // Still an error for the form: none of the updates below run, and the second step
              // stays open with the same token.
              throw error;
            });
            if (!isDone) return;
            // Deliberately not awaited, and errors are ignored: the number has already changed on
            // the server, so a problem with the phone's storage must not make the change look
            // failed.
            replaceLoginMobile(proof.mobile, mobile).catch(() => {});
            // The number is held in two shared records under different names, mobile and
            // memberMobile, so both need the update. Otherwise some screens would go on showing
            // the old number.
            await refresh('user', user => ({ ...user, mobile, prefix: String(prefix) }));
            await refresh('memberInfo', member => ({ ...member, memberMobile: mobile }));
            // Leaving is passed as a callback, so the message comes first and the way back to the
            // settings follows it.
            showSavedToast(
              formatMessage({ id: 'user.updatePhone.successfullyModified', defaultMessage: '修改成功' }),
              2,
              () => leave(() => NavigationService.returnTo('UserSetting')),
            );
          }}
        />
      ) : (
        <RecordView record={user}>
          {({ mobile: oldMobile }) => (
            <MobileProofForm
              needsCaptcha
              key="old"
              mobile={oldMobile}
              numberTexts={{
                placeholder: { id: 'user.updatePhone.oldPhone', defaultMessage: '旧手机号' },
                required: {
                  id: 'user.updatePhone.pleaseEnterOldPhoneNumber',
                  defaultMessage: '请输入旧手机号',
                },
              }}
              onSendSms={({ mobile, captcha, token }) => sendSms({ receiver: mobile, captcha, token })}
              submitText={formatMessage({ id: 'user.updatePhone.nextStep', defaultMessage: '下一步' })}
              onSubmit={async ({ mobile, captcha, smsCode }) => {
                const { passed, verifyToken } = await verifyOldPhone({
                  receiver: mobile,
                  captcha,
                  verifyCode: smsCode,
                });
                // Without a pass the first form simply stays. The old number is kept with the
                // token because the second step compares it with the new one and looks for it in
                // the storage.
                if (passed) setProof({ verifyToken, mobile });
              }}
            />
          )}
        </RecordView>
      )}
    </LoginLayout>
  );
}
