import { NewPasswordRows } from '@/components/account-form/new-password-rows';
import { SubmitButton } from '@/components/account-form/submit-button';
import { useIntl } from '@/i18n/intl';
import { useForm } from '@/kit/form-builder/field-form';
import { FormBuilder } from '@/kit/form-builder/form-builder';
import { Loading } from '@/kit/loading/loading';
import { Toast } from '@/kit/toast/toast';
import { useLeave } from '@/platform/navigation';
import type { VerifiedMobile } from '@/services/types/user';
import { postApiUserWebPasswordResetBySmsVerifyToken } from '@/services/user';
import { useSubmit } from '@/utils/hooks/use-submit';
import { md5 } from '@/utils/md5';
import { themes } from '@/utils/theme';

export function NewPasswordForm({ verified }: { verified: VerifiedMobile }) {
  const { formatMessage } = useIntl();
  const leave = useLeave();
  const [form] = useForm<{ password: string; confirm: string }>();

  const [submit, isSubmitting] = useSubmit(async () => {
    const { values } = await form.submitFields();
    if (!values) return;
    const { mobile, verifyToken } = verified;
    const digest = md5(values.password ?? '');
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
        <NewPasswordRows
          placeholder={{ id: 'user.forgetPassword.password', defaultMessage: '密码' }}
          required={{ id: 'user.forgetPassword.pleaseSetPassword', defaultMessage: '请设置密码' }}
        />
      </FormBuilder>
      <SubmitButton onPress={submit}>
        {formatMessage({ id: 'user.forgetPassword.complete', defaultMessage: '完成' })}
      </SubmitButton>
      <Loading toast visible={isSubmitting} />
    </>
  );
}
