import { get, post } from './endpoint';
import { request } from './request';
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

/** Whether the account asks for an image captcha beside the password. */
export const captchaChallenge = getApiUserWebLoginLoginCaptchaChallenge;
export const getLock = get.none<LockRule>('/api/member/web/rule/lock');
export const login = (account: PasswordLogin) => postApiUserWebLoginIdentify({ ...account, ...FROM_APP });

/** The error code of a WeChat account without a mobile number. */
export const NEEDS_MOBILE = 'uc.account.need.bind.mobile';
export const webWechatLogin = (authorization: { code?: string; state?: string }) =>
  request('/api/user/web/third-part/auth/wechat_mp', {
    data: { ...authorization, isApp: true },
    quiet: true,
  });

export const getSlidingCaptcha = post.body<object, SlidingPuzzle>('/api/user/web/get-sliding-captcha');
/** The answer has a token when the piece lies in its gap. */
export const checkSlidingCaptcha = post.body<
  { locationX: number; locationY: number; token: string },
  { token?: string }
>('/api/user/web/check-sliding-captcha', { quiet: true });
