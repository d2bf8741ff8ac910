/*
 * Asks for an identity card number in a required row. The input stops at 18 characters and prefers
 * capitals, because the last character of such a number can be an X. No rule here checks the
 * number itself.
 */
import { FormRowField, type FormRowFieldProps } from '../form/form-row-field';

interface IdentityRowProps extends Pick<FormRowFieldProps, 'placeholder'> {
  name: string;
}

/** Form row for the number of an identity card. */
export const IdentityRow = ({
  name,
  placeholder = { id: 'user.userSetting.placeholderEnter', defaultMessage: '请输入' },
}: IdentityRowProps) => (
  <FormRowField
    name={name}
    label={{ id: 'user.certification.idNumber', defaultMessage: '身份证号' }}
    placeholder={placeholder}
    required={{ id: 'user.certification.pleaseInputIDNumber', defaultMessage: '请输入身份证号' }}
    fieldProps={{ autoCapitalize: 'characters', autoCorrect: false, maxLength: 18 }}
  />
);
