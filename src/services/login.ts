import { get, post } from './endpoint';
import type { LockRule, PasswordLogin, SlidingPuzzle, SmsLogin } from './types/login';
import {
  getApiUserWebLoginLoginCaptchaChallenge,
  postApiUserWebLoginIdentify,
  postApiUserWebLoginLoginBySmsCode,
  postApiUserWebLoginLoginSendSmsCode,
} from './user';

const FROM_APP = { isApp: true, origin: 'default' };

export const sendSmsForQuickLogin = postApiUserWebLoginLoginSendSmsCode;
export const loginBySms = (login: SmsLogin) => postApiUserWebLoginLoginBySmsCode({ ...login, ...FROM_APP });

/** Whether this account needs an image captcha to log in. */
export const captchaChallenge = getApiUserWebLoginLoginCaptchaChallenge;
export const getLock = get('/api/member/web/rule/lock').none<LockRule>();
export const login = (account: PasswordLogin) => postApiUserWebLoginIdentify({ ...account, ...FROM_APP });

/** Error code for a WeChat account without a mobile number. */
export const NEEDS_MOBILE = 'uc.account.need.bind.mobile';
export const wechatLogin = get('/api/user/web/third-part/auth/wechat_mp').query<{
  code?: string;
  state?: string;
  isApp: true;
}>({ quiet: true });
export const webWechatLogin = (authorization: { code?: string; state?: string }) =>
  wechatLogin({ ...authorization, isApp: true });

export const getSlidingCaptcha = post('/api/user/web/get-sliding-captcha', 'readOnly').body<
  object,
  SlidingPuzzle
>();
/** Returns a token if the piece is in the right place. */
export const checkSlidingCaptcha = post('/api/user/web/check-sliding-captcha', 'readOnly').body<
  { locationX: number; locationY: number; token: string },
  { token?: string }
>({ quiet: true });
