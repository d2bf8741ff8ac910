export interface SmsLogin {
  mobile: string;
  smsCode: string;
  /** Dialling code of the number. */
  prefix: string | number;
  /** Tells the back end's risk control which phone this is. */
  dfpToken: string;
}

export interface LoginAnswer {
  /** The login created the account. */
  firstLogin?: boolean;
  extra?: { memberId?: number };
}

export interface PasswordLogin {
  /** Mobile number, user name or e-mail address. */
  identify: string;
  /** MD5 digest. */
  password: string;
  /** What the user read off the picture, and the token of that picture. */
  captcha?: string;
  token: string;
  dfpToken: string;
}

/** How many wrong passwords lock an account, and for how many hours. */
export interface LockRule {
  errorNum?: number | string;
  lockHour?: number | string;
}

/** A picture with a gap and the piece that belongs there. */
export interface SlidingPuzzle {
  srcImage: string;
  markImage: string;
  /** How far below the top of the picture the gap lies. */
  locationY?: number;
  token: string;
}
