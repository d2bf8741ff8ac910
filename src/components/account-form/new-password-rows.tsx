/*
 * Renders two hidden inputs for a new password and its repetition. The first is checked for length
 * and for its mix of characters, in separate rules so that each has its own message. The second is
 * compared with the first through the form they share.
 */
import { PASSWORD_REG } from '@/utils/constants/patterns';
import type { FormRowFieldProps } from '../form/form-row-field';
import type { Required } from '../form/rules';
import type { Form } from '../form/use-form';

/**
 * Its keys must equal the `name` of the two rows.
 */
export interface NewPassword {
  password: string;
  confirm: string;
}

interface NewPasswordRowsProps extends Pick<FormRowFieldProps, 'placeholder'> {
  /**
   * Must be the form that contains these rows, because the confirmation reads the password from
   * it.
   */
  form: Form<NewPassword>;
  required: Required;
}

/** Form rows for a new password and its confirmation. */
export const NewPasswordRows = ({ form, placeholder, required }: NewPasswordRowsProps) => (
  <>
    <form.Text
      passwdField
      name="password"
      placeholder={placeholder}
      required={required}
      rules={[
        {
          pattern: /^.{8,20}$/,
          message: { id: 'user.forgetPassword.length', defaultMessage: '密码长度在8到20位之间' },
        },
        {
          pattern: PASSWORD_REG,
          message: { id: 'user.forgetPassword.twoCombination', defaultMessage: '必须包含大小写字母和数字' },
        },
      ]}
      fieldProps={{ autoComplete: 'new-password' }}
    />
    <form.Text
      passwdField
      name="confirm"
      placeholder={{ id: 'user.forgetPassword.confirmPassword', defaultMessage: '确认密码' }}
      required={{ id: 'user.forgetPassword.pleaseEnterConfirmPassword', defaultMessage: '请输入确认密码' }}
      rules={{
        // Reads the password at the time of the check, not at render. With "Abcdef12" above,
        // "Abcdef1" fails and "Abcdef12" passes.
        validator: text => text === form.getFieldValue('password'),
        message: {
          id: 'user.forgetPassword.doNotMatchPleaseReEnter',
          defaultMessage: '密码和确认密码不一致，请重新输入',
        },
      }}
      fieldProps={{ autoComplete: 'new-password' }}
    />
  </>
);
