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

/**
 * Steps of changing the mobile number: send a code to the old number, check it, send one to the new number, save it.
 */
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
/** User data from the other company's app. */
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

/** Returns the number of working days until the account is deleted. 0 means at once. */
export const destroyAccount = post('/api/member/web/profile/cancel/apply').body<
  { cancelReason: string; reasonType: string[]; memberSignature: string; smsCode?: string },
  number
>();

export const updateUserInfo = (changes: UserChanges) =>
  putApiUserWebUserInfo({ ...changes, origin: 'default' });
