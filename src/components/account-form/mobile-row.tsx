/*
 * Presets a form row for a mobile number: texts, number pattern, phone keyboard and a limit of 11
 * characters. Text props are spread last and replace the presets whole, while `fieldProps` is
 * merged key by key, so passing only `disabled` keeps the limit and the keyboard.
 */
import type { MessageDescriptor } from '@/i18n/intl';
import { MOBILE_NUMBER_REG } from '@/utils/constants/patterns';
import { FormRowField, type FormRowFieldProps } from '../form/form-row-field';

/**
 * `rules` is left out on purpose of the type: callers can change the message through `wrong`, but
 * not the pattern.
 */
interface MobileRowProps
  extends Pick<FormRowFieldProps, 'label' | 'placeholder' | 'required' | 'fieldProps'> {
  name: string;
  /** Error message for an invalid number. */
  wrong?: MessageDescriptor;
}

/** Form row for a mobile number of mainland China. */
export const MobileRow = ({
  name,
  wrong = {
    id: 'user.forgetPassword.pleaseEnterTheRightNewPhoneNumber',
    defaultMessage: '请输入正确的手机号',
  },
  fieldProps,
  ...texts
}: MobileRowProps) => (
  <FormRowField
    name={name}
    label={{ id: 'member.certification.mobile', defaultMessage: '手机号' }}
    placeholder={{ id: 'user.userSetting.placeholderEnter', defaultMessage: '请输入' }}
    required={{ id: 'user.forgetPassword.pleaseEnterPhoneNumber', defaultMessage: '请输入手机号' }}
    rules={{ pattern: MOBILE_NUMBER_REG, message: wrong }}
    fieldProps={{ maxLength: 11, keyboardType: 'phone-pad', autoComplete: 'tel', ...fieldProps }}
    {...texts}
  />
);
