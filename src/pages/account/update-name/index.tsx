import { useCommonData } from '@/app/shell/common-data/common-data';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { FormRowField } from '@/components/account-form/form-row-field';
import { LoginLayout } from '@/components/account-form/login-layout';
import { SubmitButton } from '@/components/account-form/submit-button';
import { useIntl } from '@/i18n/intl';
import { useForm } from '@/kit/form-builder/field-form';
import { FormBuilder } from '@/kit/form-builder/form-builder';
import { Loading } from '@/kit/loading/loading';
import { useLeave } from '@/platform/navigation';
import { updateUserInfo } from '@/services/account';
import { useSubmit } from '@/utils/hooks/use-submit';
import { themes } from '@/utils/theme';

/** Changes the nickname. */
export default function UpdateName() {
  const { formatMessage } = useIntl();
  const user = useLoginOnly();
  const { refresh } = useCommonData();
  const leave = useLeave();
  const [form] = useForm<{ nickname: string }>();

  const [save, isSaving] = useSubmit(async () => {
    const { values } = await form.submitFields();
    if (!values) return;
    await updateUserInfo(values);
    await refresh('user', current => ({ ...current, ...values }));
    leave();
  });

  return (
    <LoginLayout title={formatMessage({ id: 'user.updateName.modifyNickname', defaultMessage: '修改昵称' })}>
      <FormBuilder form={form} borderRadius={themes.$radius_common}>
        <FormRowField
          last
          name="nickname"
          initialValue={user?.nickname || user?.username}
          placeholder={{ id: 'user.updateName.nickname', defaultMessage: '昵称' }}
          required={{ id: 'user.updateName.nicknameShouldBeFilled', defaultMessage: '昵称不能为空' }}
          patterns={[
            [/\D/, { id: 'user.updateName.noPureNumbers', defaultMessage: '请勿填写纯数字' }],
            [
              /^[\w\u4E00-\u9FA5]{1,25}$/,
              {
                id: 'user.updateName.consistLimited',
                defaultMessage: '只能由 1-25 位的中文、英文组成',
              },
            ],
          ]}
        />
      </FormBuilder>
      <SubmitButton onPress={save}>
        {formatMessage({ id: 'user.updateName.ok', defaultMessage: '确定' })}
      </SubmitButton>
      <Loading toast visible={isSaving} />
    </LoginLayout>
  );
}
