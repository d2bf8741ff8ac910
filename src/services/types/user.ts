export interface ImageCaptcha {
  /** URL of the picture. */
  imageUrl: string;
  /** Sent with the letters that the user typed. */
  token: string;
}

/** An entry in the list of country calling codes, which the back end sends as JSON. */
export interface MobilePrefix {
  countryCode: string;
  countryName: string;
  countryPinyin: string;
  /** Without "+". */
  phoneCode: string;
}

interface CaptchaAnswer {
  mobile: string;
  captcha: string;
  token: string;
}

/** Binding a number uses `prefix`, the password requests use `mobilePrefix`. */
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
  /** MD5 hashes. */
  password: string;
  confirm: string;
  /** Same as `mobile`. */
  receiver: string;
}

/** Both are MD5 hashes. */
export interface PasswordChange {
  oldPassword: string;
  newPassword: string;
}

/** Common fields of all login requests. */
export interface FromApp {
  isApp: boolean;
  origin: string;
}

/** The new number of an account, with proof that both numbers belong to the user. */
export interface MobileChange {
  /** Mobile number. */
  receiver: string;
  /** Letters of the image captcha. */
  captcha: string;
  /** SMS code. */
  verifyCode: string;
  mobilePrefix?: string | number;
  /** Proof for the old number. */
  verifyToken: string;
}

interface BySms {
  noticeType: string;
  noticeToken: string;
}

export interface MobileSmsRequest extends Pick<MobileChange, 'receiver' | 'captcha' | 'mobilePrefix'>, BySms {
  token: string;
}

/** Checks the SMS code for the old number. */
export interface MobileCheck extends Pick<MobileChange, 'receiver' | 'captcha' | 'verifyCode'>, BySms {
  needVerifyToken: boolean;
}

export interface UserChanges {
  nickname?: string;
  avatar?: string;
  /** The birthday is "yyyy-MM-dd". */
  userDetail?: { birthday?: string; gender?: number };
}

/** QR code with which a logged-in phone logs in a desktop. */
export interface DesktopCode {
  uid: string;
  /** Content of the code: a URL with the query parameters `scenes` ("login") and `uid`. */
  url: string;
  /** Picture of the code. */
  image: string;
}

/** Status of a desktop login. "EXPIRED" also for used and unknown codes. */
export interface DesktopLoginProgress {
  state: 'WAITING' | 'SCANNED' | 'CONFIRMED' | 'CANCELLED' | 'EXPIRED';
}
