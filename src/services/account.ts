import { get, post } from './endpoint';
import type { MobileChange, UserChanges } from './types/user';
import {
  getApiUserWebThirdPartListBound,
  postApiUserWebLoginLogout,
  postApiUserWebMobileReset,
  postApiUserWebMobileResetCheckSmsCode,
  postApiUserWebMobileResetSendSms,
  postApiUserWebThirdPartAppAppleLogin,
  postApiUserWebThirdPartAppQqLogin,
  postApiUserWebThirdPartAppWeChatLogin,
  postApiUserWebThirdPartAppWeiBoLogin,
  postApiUserWebThirdPartUnbind,
  putApiUserWebPasswordChangePassword,
  putApiUserWebUserInfo,
} from './user';

export const logout = postApiUserWebLoginLogout;

export const isHasPasswd = get('/api/user/web/check-pwd-exist').none<boolean>();
export const updatePasswd = putApiUserWebPasswordChangePassword;

type PhoneProof = Pick<MobileChange, 'receiver' | 'captcha'>;
const BY_SMS = { noticeType: 'SMS', noticeToken: '' };

/** The change of the mobile number: a code to the old number, its check, a code to the new one, the change. */
export const sendSms = (proof: PhoneProof & { token: string } & Pick<MobileChange, 'mobilePrefix'>) =>
  postApiUserWebMobileResetSendSms({ ...proof, ...BY_SMS });
export const verifyOldPhone = (proof: PhoneProof & Pick<MobileChange, 'verifyCode'>) =>
  postApiUserWebMobileResetCheckSmsCode({ ...proof, ...BY_SMS, needVerifyToken: true });
export const resetPhone = postApiUserWebMobileReset;

const SOCIAL_LOGINS = {
  qq: postApiUserWebThirdPartAppQqLogin,
  weibo: postApiUserWebThirdPartAppWeiBoLogin,
  wechat: postApiUserWebThirdPartAppWeChatLogin,
  apple_app: postApiUserWebThirdPartAppAppleLogin,
};
/** What the other firm's app says of the user, always with `bind` true. */
type AuthInfo = { bind: true } & Record<string, unknown>;

export const getBindType = getApiUserWebThirdPartListBound;
export const bindSocialAccount = ({
  type,
  authInfo,
}: {
  type: keyof typeof SOCIAL_LOGINS;
  authInfo: AuthInfo;
}) => SOCIAL_LOGINS[type](authInfo);
export const unbindSocialAccount = postApiUserWebThirdPartUnbind;

/** Answers in how many working days the account ends; 0 is at once. */
export const destroyAccount = post('/api/member/web/profile/cancel/apply').body<
  { cancelReason: string; reasonType: string[]; memberSignature: string; smsCode?: string },
  number
>();

export const updateUserInfo = (changes: UserChanges) =>
  putApiUserWebUserInfo({ ...changes, origin: 'default' });
