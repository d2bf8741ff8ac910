import { useFormStore } from '@/kit/form-builder/field-form';
import { PASSWORD_REG } from '@/utils/constants/patterns';
import { FormRowField, type FormRowFieldProps } from './form-row-field';

/** The rows in which a new password is typed twice: the form's values `password` and `confirm`. */
export function NewPasswordRows(texts: Pick<FormRowFieldProps, 'placeholder' | 'required'>) {
  const form = useFormStore();
  return (
    <>
      <FormRowField
        passwdField
        name="password"
        {...texts}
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
        required={{ id: 'user.forgetPassword.pleaseEnterConfirmPassword', defaultMessage: '请输入确认密码' }}
        patterns={[
          [
            text => text === form.getFieldValue('password'),
            {
              id: 'user.forgetPassword.doNotMatchPleaseReEnter',
              defaultMessage: '密码和确认密码不一致，请重新输入',
            },
          ],
        ]}
        fieldProps={{ autoComplete: 'new-password' }}
      />
    </>
  );
}
