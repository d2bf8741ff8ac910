import { useRef, useState } from 'react';
import { useForm } from '@/kit/form-builder/field-form';
import { FormBuilder } from '@/kit/form-builder/form-builder';
import { Loading } from '@/kit/loading/loading';
import { DEFAULT_AREA_CODE_MOBILE } from '@/utils/constants/addresses';
import { IMG_CAPTCHA_REG, MOBILE_NUMBER_REG, MOBILE_SMS_REG } from '@/utils/constants/patterns';
import { useSubmit } from '@/utils/hooks/use-submit';
import { themes } from '@/utils/theme';
import { AreaCodeMobile } from './area-code-mobile';
import { FormRowField, type FormRowFieldProps } from './form-row-field';
import { ImageCaptcha, type ImageCaptchaHandle } from './image-captcha';
import { SmsCodeButton } from './sms-code-button';
import { SubmitButton } from './submit-button';

interface Proof {
  mobile: string;
  /** Dialling code. */
  prefix: string | number;
  /** Of the picture that was solved. */
  token: string;
}

interface MobileProofFormProps {
  /** The number to prove. Without it people type one. */
  mobile?: string;
  /** What the row of the number says; "手机号" when absent. */
  numberTexts?: Pick<FormRowFieldProps, 'placeholder' | 'required'>;
  /** Has the SMS code sent. */
  onSendSms: (request: Proof & { captcha: string }) => Promise<unknown>;
  onSubmit: (proof: Proof & { captcha: string; smsCode: string }) => Promise<unknown>;
  submitText: string;
}

/** A form on which people prove with an SMS code that a mobile number is theirs. */
export function MobileProofForm({
  mobile: known,
  numberTexts = {
    placeholder: { id: 'user.bindAccount.phoneNumber', defaultMessage: '手机号' },
    required: { id: 'user.bindAccount.pleaseEnterPhoneNumber', defaultMessage: '请输入手机号' },
  },
  onSendSms,
  onSubmit,
  submitText,
}: MobileProofFormProps) {
  const [form] = useForm<{ mobile: string; captcha: string; smsCode: string }>();
  const [prefix, setPrefix] = useState<string | number>(DEFAULT_AREA_CODE_MOBILE.value);
  const [token, setToken] = useState('');
  const picture = useRef<ImageCaptchaHandle>(null);

  async function sendSms() {
    const { values } = await form.submitFields(['mobile', 'captcha']);
    if (!values) return undefined;
    const { mobile = '', captcha = '' } = values;
    try {
      return await onSendSms({ mobile, captcha, prefix, token });
    } catch (error) {
      // The letters were those of the picture that goes.
      form.setFieldsValue({ captcha: '' });
      picture.current?.refresh();
      throw error;
    }
  }

  // The picture was for sending the code: now it may stay empty.
  const [submit, isSubmitting] = useSubmit(async () => {
    const { values } = await form.submitFields(['mobile', 'smsCode']);
    if (!values) return;
    const { mobile = '', smsCode = '' } = values;
    const { captcha = '' } = form.getFieldsValue();
    await onSubmit({ mobile, captcha, smsCode, prefix, token });
  });

  return (
    <>
      <FormBuilder form={form} borderRadius={themes.$radius_common}>
        {known === undefined ? (
          <FormRowField
            name="mobile"
            label={<AreaCodeMobile setMobilePre={setPrefix} />}
            {...numberTexts}
            patterns={[
              [
                MOBILE_NUMBER_REG,
                {
                  id: 'user.bindAccount.pleaseEnterTheRightNewPhoneNumber',
                  defaultMessage: '请输入正确的手机号',
                },
              ],
            ]}
            fieldProps={{ maxLength: 11, keyboardType: 'phone-pad', autoComplete: 'tel' }}
          />
        ) : (
          <FormRowField name="mobile" initialValue={known} {...numberTexts} fieldProps={{ disabled: true }} />
        )}
        <FormRowField
          name="captcha"
          placeholder={{ id: 'user.bindAccount.ImageVerificationCode', defaultMessage: '图片验证码' }}
          required={{
            id: 'user.bindAccount.pleaseEnterImageVerificationCode',
            defaultMessage: '请输入图片验证码',
          }}
          patterns={[
            [
              IMG_CAPTCHA_REG,
              {
                id: 'user.bindAccount.pleaseEnterTheRightImageVerificationCode',
                defaultMessage: '请输入正确的图片验证码',
              },
            ],
          ]}
          fieldProps={{
            maxLength: 4,
            autoCapitalize: 'none',
            autoCorrect: false,
            extra: <ImageCaptcha ref={picture} getToken={setToken} />,
          }}
        />
        <FormRowField
          last
          name="smsCode"
          placeholder={{ id: 'user.bindAccount.SMSVerificationCode', defaultMessage: '短信验证码' }}
          required={{
            id: 'user.bindAccount.pleaseEnterSMSVerificationCode',
            defaultMessage: '请输入短信验证码',
          }}
          patterns={[
            [
              MOBILE_SMS_REG,
              {
                id: 'user.bindAccount.pleaseEnterTheRightSMSVerificationCode',
                defaultMessage: '请输入正确的短信验证码',
              },
            ],
          ]}
          fieldProps={{
            maxLength: 6,
            keyboardType: 'number-pad',
            autoComplete: 'sms-otp',
            extra: <SmsCodeButton onSendSms={sendSms} />,
          }}
        />
      </FormBuilder>
      <SubmitButton onPress={submit}>{submitText}</SubmitButton>
      <Loading toast visible={isSubmitting} />
    </>
  );
}
