export interface ImageCaptcha {
  /** Address of the picture. */
  imageUrl: string;
  /** Goes with the letters that the user read. */
  token: string;
}

/** An entry of the list of dialling prefixes, which the back end sends as a JSON text. */
export interface MobilePrefix {
  countryCode: string;
  countryName: string;
  countryPinyin: string;
  /** Without the plus sign. */
  phoneCode: string;
}

interface CaptchaAnswer {
  mobile: string;
  captcha: string;
  token: string;
}

/** Binding writes the dialling prefix as `prefix`, the password requests as `mobilePrefix`. */
export interface BindSmsRequest extends CaptchaAnswer {
  prefix: string | number;
}

export interface PasswordSmsRequest extends CaptchaAnswer {
  mobilePrefix: string | number;
}

export interface MobileBinding {
  isApp: true;
  mobile: string;
  prefix: string | number;
  smsCode: string;
  thirdAccountParam: Record<string, unknown>;
}

export interface PasswordSmsCheck {
  mobile: string;
  smsCode: string;
  mobilePrefix: string | number;
  token: string;
}

export interface VerifiedMobile {
  mobile: string;
  verifyToken: string;
}

export interface PasswordReset extends VerifiedMobile {
  /** MD5 digests. */
  password: string;
  confirm: string;
  /** The mobile number again. */
  receiver: string;
}
