import { nativeModuleOrFailure } from './native-module';
import { registerStandIn } from './stand-ins';

export type LoginChannel = 'qq' | 'wechat' | 'sina' | 'apple';

/** What the other firm says of its user. Each fills in what it has. */
export interface SocialAuthorisation {
  accessToken?: string;
  openId?: string;
  code?: string;
}

interface ChannelInfo {
  channel: LoginChannel;
  isChannelAppInstall: boolean;
  isChannelSupport: boolean;
  isSupportLogin: boolean;
}

interface SocialLoginModule {
  getChannelInfo(): Promise<ChannelInfo[]>;
  login(request: { channel: LoginChannel }): Promise<SocialAuthorisation>;
}

/** The code of a user who comes back without agreeing. */
const CANCELLED = 'CANCELLED';

/** A phone with all the apps of Android, whose user agrees. */
function createStandIn(): SocialLoginModule {
  const phone = { channels: ['qq', 'wechat', 'sina'] as LoginChannel[], cancelling: false };
  registerStandIn('socialLogin', phone);
  return {
    getChannelInfo: async () =>
      (['qq', 'wechat', 'sina', 'apple'] as const).map(channel => {
        const isThere = phone.channels.includes(channel);
        return {
          channel,
          isChannelAppInstall: isThere,
          isChannelSupport: isThere,
          isSupportLogin: isThere,
        };
      }),
    async login({ channel }) {
      if (phone.cancelling) throw Object.assign(new Error('cancelled'), { code: CANCELLED });
      return { accessToken: `${channel}-token`, openId: `${channel}-user`, code: `${channel}-code` };
    },
  };
}

const social = nativeModuleOrFailure('RNSocialLoginModule', createStandIn);

/** Has the social apps on the phone say who their user is. */
export const LoginHandler = {
  /** What the phone's apps can be asked for. */
  getChannelInfo: () => social.getChannelInfo(),
  /** Opens the channel's app. Resolves with nothing when the user comes back without agreeing. */
  async login(request: { channel: LoginChannel }): Promise<SocialAuthorisation | undefined> {
    try {
      return await social.login(request);
    } catch (failure) {
      if ((failure as { code?: string }).code === CANCELLED) return undefined;
      throw failure;
    }
  },
};
