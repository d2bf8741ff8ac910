/*
 * Changes the password of the current account, or sets the first one, and then ends the session.
 * The page first asks whether a password exists, because the form shows the row for the old one
 * only in that case. Saving hashes both passwords, sends them and goes on only if the back end
 * confirms the change. The logout comes before the message that asks the user to log in again.
 */
import { Text, View } from 'react-native';
import { RecordView } from '@/app/shell/record-view';
import { useSession } from '@/app/shell/session';
import { LoginLayout } from '@/components/account-form/login-layout';
import { type NewPassword, NewPasswordRows } from '@/components/account-form/new-password-rows';
import { useForm } from '@/components/form/use-form';
import { useIntl } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { isHasPasswd, updatePasswd } from '@/services/account';
import { useRecord } from '@/utils/hooks/use-record';
import { md5 } from '@/utils/md5';
import { createStyle } from '@/utils/theme';

/** Changes the password and logs the user out. */
export default function UpdatePassword() {
  const { formatMessage } = useIntl();
  // The answer is a boolean. The form appears for an empty answer too, then without the row for
  // the old password.
  const hasPassword = useRecord(isHasPasswd, {});

  return (
    <LoginLayout
      title={formatMessage({ id: 'user.updatePassword.modifyPassword', defaultMessage: '修改密码' })}
    >
      <RecordView record={hasPassword} empty={<PasswordForm hasPassword={false} />}>
        {answer => <PasswordForm hasPassword={answer} />}
      </RecordView>
    </LoginLayout>
  );
}

interface PasswordValues extends NewPassword {
  /** Missing if the account has no password yet, because it was created with an SMS code. */
  oldPassword?: string;
}

function PasswordForm({ hasPassword }: { hasPassword: boolean }) {
  const { formatMessage } = useIntl();
  const { logOut } = useSession();
  const form = useForm<PasswordValues>();

  // The old password is undefined when its row isn't shown. The default gives md5 a string in that
  // case.
  async function save({ oldPassword = '', password }: PasswordValues) {
    const isDone = await updatePasswd({ oldPassword: md5(oldPassword), newPassword: md5(password) });
    // A refusal can also arrive as a plain false without an error. The user then stays logged in
    // and can submit the form again.
    if (!isDone) return;
    // Awaited, so the success message appears only after the logout has finished. If the logout
    // throws, the message is left out.
    await logOut({ isOver: true });
    Toast.success(formatMessage({ id: 'app.password.changed', defaultMessage: '修改成功，请重新登录' }), 2);
  }

  return (
    <>
      <form.Card>
        {hasPassword ? (
          <form.Text
            passwdField
            name="oldPassword"
            placeholder={{ id: 'user.updatePassword.oldPassword', defaultMessage: '原密码' }}
            required={{ id: 'user.updatePassword.pleaseEnterOldPassword', defaultMessage: '请输入原密码' }}
            fieldProps={{ autoComplete: 'current-password' }}
          />
        ) : null}
        <NewPasswordRows
          form={form}
          placeholder={{ id: 'user.updatePassword.newPassword', defaultMessage: '新密码' }}
          required={{ id: 'user.updatePassword.pleaseEnterNewPassword', defaultMessage: '请输入新密码' }}
        />
      </form.Card>
      <View style={styles.rules}>
        <Text style={styles.rule}>
          {formatMessage({
            id: 'app.password.characters',
            defaultMessage: '密码需由8-20位数字和字母组成',
          })}
        </Text>
        <Text style={styles.rule}>
          {formatMessage({ id: 'app.password.caseSensitive', defaultMessage: '密码区分大小写' })}
        </Text>
      </View>
      <form.Submit onSubmit={save}>
        {formatMessage({ id: 'user.updatePassword.ok', defaultMessage: '确认' })}
      </form.Submit>
    </>
  );
}

const styles = createStyle({
  rules: { marginTop: 12, marginHorizontal: 12 },
  rule: { text: 'small', color: '$red', lineHeight: 20 },
});
