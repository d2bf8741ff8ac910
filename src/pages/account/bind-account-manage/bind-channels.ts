/*
 * Describes the social accounts that can be linked, one entry for each row of the screen. An entry
 * ties the phone's login channel to the back end's code for it, and turns the result of the
 * phone's login into the fields that the link request needs.
 */
import type { IconName } from '@/components/icon/icon';
import type { MessageDescriptor } from '@/i18n/intl';
import type { LoginChannel, SocialAuthorisation } from '@/platform/social-login';

export interface BindChannel {
  channel: LoginChannel;
  icon: IconName;
  name: MessageDescriptor;
  /**
   * Used to find the account in the list of linked ones and to name it in link and unlink
   * requests. It can differ from `channel`: `sina` is `weibo` here, and `apple` is `apple_app`.
   */
  backendCode: 'qq' | 'wechat' | 'weibo' | 'apple_app';
  /** Returns the credentials that the back end needs. */
  authInfo(authorisation: SocialAuthorisation): Record<string, unknown>;
}

/**
 * The rows appear in this order.
 */
export const bindChannels: BindChannel[] = [
  {
    channel: 'qq',
    icon: 'qq',
    name: { id: 'user.bindAccountManage.qq', defaultMessage: 'QQ' },
    backendCode: 'qq',
    authInfo: ({ accessToken, openId }) => ({ accessToken, openId }),
  },
  {
    channel: 'wechat',
    icon: 'wechat',
    name: { id: 'user.bindAccountManage.wechat', defaultMessage: '微信' },
    backendCode: 'wechat',
    authInfo: ({ code }) => ({ code }),
  },
  {
    channel: 'sina',
    icon: 'weibo',
    name: { id: 'user.bindAccountManage.weibo', defaultMessage: '新浪微博' },
    backendCode: 'weibo',
    authInfo: ({ accessToken }) => ({ accessToken }),
  },
  {
    channel: 'apple',
    icon: 'apple',
    name: { id: 'user.bindAccountManage.apple', defaultMessage: '苹果' },
    backendCode: 'apple_app',
    // Apple's login result comes in the same general fields as the others, but is sent under other
    // names: `code` becomes `authorizationCode`, `accessToken` becomes `identityToken` and
    // `openId` becomes `appleUserId`.
    authInfo: ({ code, accessToken, openId }) => ({
      authorizationCode: code,
      identityToken: accessToken,
      appleUserId: openId,
    }),
  },
];
