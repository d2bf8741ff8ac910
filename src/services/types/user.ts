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

/** Both as MD5 digests. */
export interface PasswordChange {
  oldPassword: string;
  newPassword: string;
}

/** What every login says of itself. */
export interface FromApp {
  isApp: boolean;
  origin: string;
}

/** The new number of an account, and what proves that it is the user's. */
export interface MobileChange {
  /** The mobile number. */
  receiver: string;
  /** The letters of the image captcha. */
  captcha: string;
  /** The SMS code. */
  verifyCode: string;
  mobilePrefix?: string | number;
  /** Proves the old number. */
  verifyToken: string;
}

interface BySms {
  noticeType: string;
  noticeToken: string;
}

export interface MobileSmsRequest extends Pick<MobileChange, 'receiver' | 'captcha' | 'mobilePrefix'>, BySms {
  token: string;
}

/** Whether the old number is the user's. */
export interface MobileCheck extends Pick<MobileChange, 'receiver' | 'captcha' | 'verifyCode'>, BySms {
  needVerifyToken: boolean;
}

export interface UserChanges {
  nickname?: string;
  avatar?: string;
  /** The birthday as "yyyy-MM-dd". */
  userDetail?: { birthday?: string; gender?: number };
}

/** A code by which who is logged in on a phone lets a desktop in. */
export interface DesktopCode {
  uid: string;
  /** What the code says: an address whose query holds `scenes` "login" and the `uid`. */
  url: string;
  /** The code as a picture. */
  image: string;
}

/** How far the login of a desktop has come. "EXPIRED" also for a code that was used or never given. */
export interface DesktopLoginProgress {
  state: 'WAITING' | 'SCANNED' | 'CONFIRMED' | 'CANCELLED' | 'EXPIRED';
}
