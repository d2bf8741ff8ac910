/*
 * Collects a mobile number, an image captcha and an SMS code, and hands them to the caller's two
 * callbacks. The user first fills in number and captcha, which `sendSms` checks before it calls
 * `onSendSms`; the submit button then passes the SMS code to `onSubmit`. The dialling code and the
 * captcha token live in state beside the form, because their components report them through
 * callbacks and not as form fields.
 */
import { useEffect, useRef, useState } from 'react';
import { DEFAULT_AREA_CODE_MOBILE } from '@/utils/constants/addresses';
import { IMG_CAPTCHA_REG, MOBILE_NUMBER_REG } from '@/utils/constants/patterns';
import type { FormRowFieldProps } from '../form/form-row-field';
import type { Required } from '../form/rules';
import { useForm } from '../form/use-form';
import { AreaCodeMobile } from './area-code-mobile';
import { ImageCaptcha, type ImageCaptchaHandle } from './image-captcha';
import { SmsCodeRow } from './sms-code-row';

/**
 * The part that both callbacks receive. `token` belongs to the picture whose letters are in
 * `captcha`, so the two must be sent together.
 */
interface Proof {
  mobile: string;
  /** Dialling code. */
  prefix: string | number;
  /** Token of the image captcha. */
  token: string;
}

interface MobileProofFormProps {
  /** Known number to verify. Without it the user enters one. */
  mobile?: string;
  /** Texts of the mobile row, by default "手机号". */
  numberTexts?: Pick<FormRowFieldProps, 'placeholder'> & { required: Required };
  /** Placeholder of the captcha row. */
  pictureText?: FormRowFieldProps['placeholder'];
  /** Requires the captcha also for `onSubmit`, not only to send the SMS. */
  needsCaptcha?: boolean;
  /**
   * A rejection clears the captcha and loads a new picture. An empty result or one with `error`
   * keeps the picture, but starts no countdown.
   */
  onSendSms: (request: Proof & { captcha: string }) => Promise<unknown>;
  /**
   * `captcha` is an empty string if the field has no value, which can happen without
   * `needsCaptcha`.
   */
  onSubmit: (proof: Proof & { captcha: string; smsCode: string }) => Promise<unknown>;
  submitText: string;
}

/** Form that verifies a mobile number by an SMS code. */
export function MobileProofForm({
  mobile: knownMobile,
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
  // `AreaCodeMobile` replaces this soon after mount. For a known number that component isn't
  // rendered, so the default code is sent.
  const [prefix, setPrefix] = useState<string | number>(DEFAULT_AREA_CODE_MOBILE.value);
  const [token, setToken] = useState('');
  const picture = useRef<ImageCaptchaHandle>(null);
  // Puts the known number into the form itself, since the disabled row gets no initial value and
  // `sendSms` reads the number from the form.
  useEffect(() => {
    if (knownMobile) form.setFieldsValue({ mobile: knownMobile });
  }, [form, knownMobile]);

  async function sendSms() {
    // Checks only these two fields, as the SMS code can't be filled in yet. Without values the
    // result is undefined, which the button takes as "not sent".
    const { values } = await form.submitFields(['mobile', 'captcha']);
    if (!values) return undefined;
    try {
      // The `await` matters: if the promise were returned directly, a rejection would bypass the
      // `catch` below.
      return await onSendSms({ ...values, prefix, token });
    } catch (error) {
      // The captcha is only valid for one request.
      form.setFieldsValue({ captcha: '' });
      // The new picture also brings a new token, through `getToken`.
      picture.current?.refresh();
      // Passed on so that the button doesn't go on to start its countdown.
      throw error;
    }
  }

  // Without `needsCaptcha` the submit button names only the number and the SMS code, so an empty
  // captcha doesn't block it. The captcha is still read from the form, and `values` is spread
  // after it, so a submitted captcha takes precedence.
  return (
    <>
      <form.Card>
        {knownMobile === undefined ? (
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
