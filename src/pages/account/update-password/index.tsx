import { useEffect } from 'react';
import { Text, View } from 'react-native';
import { LoadFailed } from '@/app/shell/load-failed';
import { useSession } from '@/app/shell/session';
import { FormRowField } from '@/components/account-form/form-row-field';
import { LoginLayout } from '@/components/account-form/login-layout';
import { NewPasswordRows } from '@/components/account-form/new-password-rows';
import { SubmitButton } from '@/components/account-form/submit-button';
import { useIntl } from '@/i18n/intl';
import { useForm } from '@/kit/form-builder/field-form';
import { FormBuilder } from '@/kit/form-builder/form-builder';
import { Loading } from '@/kit/loading/loading';
import { Toast } from '@/kit/toast/toast';
import { isHasPasswd, updatePasswd } from '@/services/account';
import { useLatestAnswer } from '@/utils/hooks/use-latest-answer';
import { useSubmit } from '@/utils/hooks/use-submit';
import { md5 } from '@/utils/md5';
import { createStyle, themes } from '@/utils/theme';

/** Changes the login password, after which the user logs in anew. */
export default function UpdatePassword() {
  const { formatMessage } = useIntl();
  const { answer: hasPassword, loading, failed, ask: load } = useLatestAnswer(isHasPasswd);
  useEffect(() => {
    load();
  }, [load]);

  return (
    <LoginLayout
      title={formatMessage({ id: 'user.updatePassword.modifyPassword', defaultMessage: '修改密码' })}
    >
      {failed ? (
        <LoadFailed onRetry={load} />
      ) : hasPassword !== undefined ? (
        <PasswordForm hasPassword={hasPassword} />
      ) : null}
      <Loading toast visible={loading} />
    </LoginLayout>
  );
}

/** An account that was made by a login with an SMS code has no password to change yet. */
function PasswordForm({ hasPassword }: { hasPassword: boolean }) {
  const { formatMessage } = useIntl();
  const { logOut } = useSession();
  const [form] = useForm<{ oldPassword: string; password: string }>();

  const [save, isSaving] = useSubmit(async () => {
    const { values } = await form.submitFields();
    if (!values) return;
    const { oldPassword = '', password = '' } = values;
    await updatePasswd({ oldPassword: md5(oldPassword), newPassword: md5(password) });
    try {
      await logOut();
    } finally {
      // The new password holds, whatever became of the logout.
      Toast.success(formatMessage({ id: 'app.password.changed', defaultMessage: '修改成功，请重新登录' }), 2);
    }
  });

  return (
    <>
      <FormBuilder form={form} borderRadius={themes.$radius_common}>
        {hasPassword ? (
          <FormRowField
            passwdField
            name="oldPassword"
            placeholder={{ id: 'user.updatePassword.oldPassword', defaultMessage: '原密码' }}
            required={{ id: 'user.updatePassword.pleaseEnterOldPassword', defaultMessage: '请输入原密码' }}
            fieldProps={{ autoComplete: 'current-password' }}
          />
        ) : null}
        <NewPasswordRows
          placeholder={{ id: 'user.updatePassword.newPassword', defaultMessage: '新密码' }}
          required={{ id: 'user.updatePassword.pleaseEnterNewPassword', defaultMessage: '请输入新密码' }}
        />
      </FormBuilder>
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
      <SubmitButton onPress={save}>
        {formatMessage({ id: 'user.updatePassword.ok', defaultMessage: '确认' })}
      </SubmitButton>
      <Loading toast visible={isSaving} />
    </>
  );
}

const styles = createStyle({
  rules: { marginTop: 12, marginHorizontal: 12 },
  rule: { color: '$red', fontSize: 12, lineHeight: 20 },
});
