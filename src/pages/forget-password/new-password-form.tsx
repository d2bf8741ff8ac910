import { Keyboard } from 'react-native';
import { FormRowField } from '@/components/account-form/form-row-field';
import { SubmitButton } from '@/components/account-form/submit-button';
import { useIntl } from '@/i18n/intl';
import { useForm } from '@/kit/form-builder/field-form';
import { FormBuilder } from '@/kit/form-builder/form-builder';
import { Loading } from '@/kit/loading/loading';
import { Toast } from '@/kit/toast/toast';
import { useLeave } from '@/platform/navigation';
import type { VerifiedMobile } from '@/services/types/user';
import { postApiUserWebPasswordResetBySmsVerifyToken } from '@/services/user';
import { PASSWORD_REG } from '@/utils/constants/patterns';
import { useSubmit } from '@/utils/hooks/use-submit';
import { md5 } from '@/utils/md5';
import { themes } from '@/utils/theme';

export function NewPasswordForm({ verified }: { verified: VerifiedMobile }) {
  const { formatMessage } = useIntl();
  const leave = useLeave();
  const [form] = useForm<{ password: string; confirm: string }>();

  const [submit, isSubmitting] = useSubmit(async () => {
    Keyboard.dismiss();
    const { values } = await form.submitFields();
    if (!values) return;
    const { password = '', confirm } = values;
    if (password !== confirm) {
      Toast.info(
        formatMessage({
          id: 'user.forgetPassword.doNotMatchPleaseReEnter',
          defaultMessage: '密码和确认密码不一致，请重新输入',
        }),
      );
      return;
    }
    const { mobile, verifyToken } = verified;
    const digest = md5(password);
    await postApiUserWebPasswordResetBySmsVerifyToken({
      password: digest,
      confirm: digest,
      receiver: mobile,
      mobile,
      verifyToken,
    });
    Toast.info(
      formatMessage({ id: 'user.forgetPassword.resetSuccess', defaultMessage: '重置成功' }),
      2,
      leave,
    );
  });

  return (
    <>
      <FormBuilder form={form} borderRadius={themes.$radius_common}>
        <FormRowField
          passwdField
          name="password"
          placeholder={{ id: 'user.forgetPassword.password', defaultMessage: '密码' }}
          required={{ id: 'user.forgetPassword.pleaseSetPassword', defaultMessage: '请设置密码' }}
          patterns={[
            [/^.{8,20}$/, { id: 'user.forgetPassword.length', defaultMessage: '密码长度在8到20位之间' }],
            [
              PASSWORD_REG,
              { id: 'user.forgetPassword.twoCombination', defaultMessage: '必须包含大小写字母和数字' },
            ],
          ]}
          fieldProps={{ autoComplete: 'new-password' }}
        />
        <FormRowField
          last
          passwdField
          name="confirm"
          placeholder={{ id: 'user.forgetPassword.confirmPassword', defaultMessage: '确认密码' }}
          required={{
            id: 'user.forgetPassword.pleaseEnterConfirmPassword',
            defaultMessage: '请输入确认密码',
          }}
          fieldProps={{ autoComplete: 'new-password' }}
        />
      </FormBuilder>
      <SubmitButton onPress={submit}>
        {formatMessage({ id: 'user.forgetPassword.complete', defaultMessage: '完成' })}
      </SubmitButton>
      <Loading toast visible={isSubmitting} />
    </>
  );
}
