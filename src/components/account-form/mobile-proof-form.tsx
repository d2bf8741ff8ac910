import { useEffect, useRef, useState } from 'react';
import { DEFAULT_AREA_CODE_MOBILE } from '@/utils/constants/addresses';
import { IMG_CAPTCHA_REG, MOBILE_NUMBER_REG } from '@/utils/constants/patterns';
import type { FormRowFieldProps } from '../form/form-row-field';
import type { Required } from '../form/rules';
import { useForm } from '../form/use-form';
import { AreaCodeMobile } from './area-code-mobile';
import { ImageCaptcha, type ImageCaptchaHandle } from './image-captcha';
import { SmsCodeRow } from './sms-code-row';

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
  numberTexts?: Pick<FormRowFieldProps, 'placeholder'> & { required: Required };
  /** What the row of the picture's letters says. */
  pictureText?: FormRowFieldProps['placeholder'];
  /** The picture's letters are wanted for the proof too, not only to have the code sent. */
  needsCaptcha?: boolean;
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
  pictureText = { id: 'user.bindAccount.ImageVerificationCode', defaultMessage: '图片验证码' },
  needsCaptcha,
  onSendSms,
  onSubmit,
  submitText,
}: MobileProofFormProps) {
  const form = useForm<{ mobile: string; captcha: string; smsCode: string }>();
  const [prefix, setPrefix] = useState<string | number>(DEFAULT_AREA_CODE_MOBILE.value);
  const [token, setToken] = useState('');
  const picture = useRef<ImageCaptchaHandle>(null);
  useEffect(() => {
    if (known) form.setFieldsValue({ mobile: known });
  }, [form, known]);

  async function sendSms() {
    const { values } = await form.submitFields(['mobile', 'captcha']);
    if (!values) return undefined;
    try {
      return await onSendSms({ ...values, prefix, token });
    } catch (error) {
      // The letters that were typed belong to the old picture.
      form.setFieldsValue({ captcha: '' });
      picture.current?.refresh();
      throw error;
    }
  }

  return (
    <>
      <form.Card>
        {known === undefined ? (
          <form.Text
            name="mobile"
            label={<AreaCodeMobile setMobilePre={setPrefix} />}
            {...numberTexts}
            rules={{
              pattern: MOBILE_NUMBER_REG,
              message: {
                id: 'user.bindAccount.pleaseEnterTheRightNewPhoneNumber',
                defaultMessage: '请输入正确的手机号',
              },
            }}
            fieldProps={{ maxLength: 11, keyboardType: 'phone-pad', autoComplete: 'tel' }}
          />
        ) : (
          <form.Text name="mobile" {...numberTexts} fieldProps={{ disabled: true }} />
        )}
        <form.Text
          name="captcha"
          placeholder={pictureText}
          required={{
            id: 'user.bindAccount.pleaseEnterImageVerificationCode',
            defaultMessage: '请输入图片验证码',
          }}
          rules={{
            pattern: IMG_CAPTCHA_REG,
            message: {
              id: 'user.bindAccount.pleaseEnterTheRightImageVerificationCode',
              defaultMessage: '请输入正确的图片验证码',
            },
          }}
          fieldProps={{
            maxLength: 4,
            autoCapitalize: 'none',
            autoCorrect: false,
            extra: <ImageCaptcha ref={picture} getToken={setToken} />,
          }}
        />
        <SmsCodeRow onSendSms={sendSms} />
      </form.Card>
      <form.Submit
        names={needsCaptcha ? undefined : ['mobile', 'smsCode']}
        onSubmit={values =>
          onSubmit({ captcha: form.getFieldValue('captcha') ?? '', ...values, prefix, token })
        }
      >
        {submitText}
      </form.Submit>
    </>
  );
}
