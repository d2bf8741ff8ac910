export interface SmsLogin {
  mobile: string;
  smsCode: string;
  /** Country calling code of the number. */
  prefix: string | number;
  /** Device token for the back end's risk control. */
  dfpToken: string;
}

export interface LoginAnswer {
  /** The login created a new account. */
  firstLogin?: boolean;
  extra?: { memberId?: number };
}

export interface PasswordLogin {
  /** Mobile number, user name or email address. */
  identify: string;
  /** MD5 hash. */
  password: string;
  /** The typed letters of the image captcha, and its token. */
  captcha?: string;
  token: string;
  dfpToken: string;
}

/** Number of wrong passwords that lock an account, and for how many hours. */
export interface LockRule {
  errorNum?: number | string;
  lockHour?: number | string;
}

/** Images of a slider captcha: the picture with a gap, and the missing piece. */
export interface SlidingPuzzle {
  srcImage: string;
  markImage: string;
  /** Distance of the gap from the top of the picture. */
  locationY?: number;
  token: string;
}
