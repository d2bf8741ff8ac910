import { type ReactNode, useEffect } from 'react';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { ignoreRequestError } from '@/services/ignore-request-error';
import { resetPassword, sendSms } from '@/services/point-service';
import { POINT_PASSWORD_REG } from '@/utils/constants/patterns';
import { md5 } from '@/utils/md5';
import { SmsCodeRow } from '../account-form/sms-code-row';
import type { FormRowFieldProps } from '../form/form-row-field';
import type { TextOrMessage } from '../form/rules';
import { useForm } from '../form/use-form';

interface PointPasswordFormProps {
  /** Placeholder of the password row, and its error message if it is empty. */
  passwordText: TextOrMessage;
  /** Adds a row to confirm the password. */
  needsConfirm?: boolean;
  submitText: string;
  /** Between the rows and the submit button. */
  children?: ReactNode;
  /** Called with the digest of the saved password. */
  onSaved: (digest: string) => void;
}

interface Values {
  receiver: string;
  verifyCode: string;
  newPassword: string;
  confirm: string;
}

const digits: FormRowFieldProps['fieldProps'] = {
  maxLength: 6,
  keyboardType: 'number-pad',
  autoComplete: 'off',
};

/** Form to set the password for paying with points, verified by an SMS code. */
export function PointPasswordForm({
  passwordText,
  needsConfirm,
  submitText,
  children,
  onSaved,
}: PointPasswordFormProps) {
  const { user = {}, forceRefresh } = useCommonData();
  const { mobile } = user;
  const form = useForm<Values>();
  useEffect(() => {
    // The number stays when the session expires, so that the next press opens the login instead of asking for it.
    if (mobile) form.setFieldsValue({ receiver: mobile });
  }, [form, mobile]);

  async function sendCode() {
    const { values } = await form.submitFields(['receiver']);
    return values && sendSms(user);
  }

  async function save({ receiver, verifyCode, newPassword }: Omit<Values, 'confirm'>) {
    const digest = md5(newPassword);
    const isSaved = await resetPassword({ receiver, verifyCode, newPassword: digest, confirm: digest });
    if (!isSaved) return;
    onSaved(digest);
    forceRefresh(['memberInfo']).catch(ignoreRequestError);
  }

  return (
    <>
      <form.Card errorSeconds={2}>
        <form.Text
          name="receiver"
          placeholder={{ id: 'user.bindAccount.phoneNumber', defaultMessage: '手机号' }}
          required={{ id: 'user.bindAccount.pleaseEnterPhoneNumber', defaultMessage: '请输入手机号' }}
          fieldProps={{ disabled: true }}
        />
        <SmsCodeRow name="verifyCode" onSendSms={sendCode} />
        <form.Text
          passwdField
          name="newPassword"
          placeholder={passwordText}
          required={passwordText}
          rules={{
            pattern: POINT_PASSWORD_REG,
            message: { id: 'member.pointPassword.digits', defaultMessage: '密码必须为6位数字' },
          }}
          fieldProps={digits}
        />
        {needsConfirm ? (
          <form.Text
            passwdField
            name="confirm"
            placeholder={{ id: 'member.pointPassword.confirm', defaultMessage: '请确认新密码' }}
            required={{
              id: 'user.forgetPassword.pleaseEnterConfirmPassword',
              defaultMessage: '请输入确认密码',
            }}
            rules={{
              validator: text => text === form.getFieldValue('newPassword'),
              message: {
                id: 'user.forgetPassword.doNotMatchPleaseReEnter',
                defaultMessage: '密码和确认密码不一致，请重新输入',
              },
            }}
            fieldProps={digits}
          />
        ) : null}
      </form.Card>
      {children}
      <form.Submit onSubmit={save}>{submitText}</form.Submit>
    </>
  );
}
