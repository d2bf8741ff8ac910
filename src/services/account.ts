import { get, post, put } from './endpoint';
import { request } from './request';

export const logout = post.none('/api/user/web/login/logout');

export const isHasPasswd = get.none<boolean>('/api/user/web/check-pwd-exist');
/** Both passwords as MD5 digests. */
export const updatePasswd = put.body<{ oldPassword: string; newPassword: string }, boolean>(
  '/api/user/web/password/change-password',
);

interface PhoneProof {
  /** The mobile number. */
  receiver: string;
  /** The letters of the image captcha. */
  captcha: string;
}
const BY_SMS = { noticeType: 'SMS', noticeToken: '' };

/** The change of the mobile number: a code to the old number, its check, a code to the new one, the change. */
export const sendSms = (proof: PhoneProof & { token: string; mobilePrefix?: string | number }) =>
  request('/api/user/web/mobile/reset/send-sms', { method: 'POST', data: { ...proof, ...BY_SMS } });
export const verifyOldPhone = (proof: PhoneProof & { verifyCode: string }) =>
  request<{ passed: boolean; verifyToken: string }>('/api/user/web/mobile/reset/check-sms-code', {
    method: 'POST',
    data: { ...proof, ...BY_SMS, needVerifyToken: true },
  });
export const resetPhone = post.body<
  PhoneProof & { verifyCode: string; mobilePrefix?: string | number; verifyToken: string },
  boolean
>('/api/user/web/mobile/reset');

const SOCIAL_LOGINS = { qq: 'qq', weibo: 'wei-bo', wechat: 'we-chat', apple_app: 'apple' };
/** What the other firm's app says of the user, always with `bind` true. */
type AuthInfo = { bind: true } & Record<string, unknown>;

export const getBindType = get.none<string[]>('/api/user/web/third-part/list-bound');
export const bindSocialAccount = ({
  type,
  authInfo,
}: {
  type: keyof typeof SOCIAL_LOGINS;
  authInfo: AuthInfo;
}) =>
  request(`/api/user/web/third-part/app/${SOCIAL_LOGINS[type]}/login`, { method: 'POST', data: authInfo });
export const unbindSocialAccount = post.body<{ thirdAccountType: string }>('/api/user/web/third-part/unbind');

/** Answers in how many working days the account ends; 0 is at once. */
export const destroyAccount = post.body<
  { cancelReason: string; reasonType: string[]; memberSignature: string; smsCode?: string },
  number
>('/api/member/web/profile/cancel/apply');

interface UserChanges {
  nickname?: string;
  avatar?: string;
  /** The birthday as "yyyy-MM-dd". */
  userDetail?: { birthday?: string; gender?: number };
}
export const updateUserInfo = (changes: UserChanges) =>
  request('/api/user/web/user-info', { method: 'PUT', data: { ...changes, origin: 'default' } });
