/*
 * Combines the input for an SMS code with the button that requests it, placed in the row's
 * `extra`. `ref` goes to that button and not to the row, so a form can start the countdown through
 * it. The other props are spread last, so given `rules` replace the default pattern and its
 * message together.
 */
import { MOBILE_SMS_REG } from '@/utils/constants/patterns';
import { FormRowField, type FormRowFieldProps } from '../form/form-row-field';
import { SmsCodeButton, type SmsCodeButtonProps } from './sms-code-button';

interface SmsCodeRowProps
  extends Pick<SmsCodeButtonProps, 'onSendSms' | 'ref'>,
    Pick<FormRowFieldProps, 'label' | 'placeholder' | 'required' | 'rules'> {
  /**
   * Key of the code in the form's values, `smsCode` by default.
   */
  name?: string;
}

/** Form row for an SMS code, with the button that sends it. */
export const SmsCodeRow = ({ name = 'smsCode', onSendSms, ref, ...texts }: SmsCodeRowProps) => (
  <FormRowField
    name={name}
    placeholder={{ id: 'user.common.smsVerificationCode', defaultMessage: '短信验证码' }}
    required={{ id: 'user.common.pleaseEnterSMSVerificationCode', defaultMessage: '请输入短信验证码' }}
    rules={{
      pattern: MOBILE_SMS_REG,
      message: {
        id: 'user.common.pleaseEnterTheRightSMSVerificationCode',
        defaultMessage: '请输入正确的短信验证码',
      },
    }}
    fieldProps={{
      maxLength: 6,
      keyboardType: 'number-pad',
      autoComplete: 'sms-otp',
      extra: <SmsCodeButton ref={ref} onSendSms={onSendSms} />,
    }}
    {...texts}
  />
);
