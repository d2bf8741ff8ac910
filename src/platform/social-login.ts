import { nativeModuleOrFailure } from './native-module';
import { registerStandIn } from './stand-ins';

export type LoginChannel = 'qq' | 'wechat' | 'sina' | 'apple';

/** The social app's credentials for its user. Which fields are set depends on the app. */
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

/** Error code when the user cancels. */
const CANCELLED = 'CANCELLED';

/** Simulates a phone with all social apps of Android, whose user agrees to log in. */
function createStandIn(): SocialLoginModule {
  const phone = { channels: ['qq', 'wechat', 'sina'] as LoginChannel[], cancelling: false };
  registerStandIn('socialLogin', phone);
  return {
    getChannelInfo: async () =>
      (['qq', 'wechat', 'sina', 'apple'] as const).map(channel => {
        const isInstalled = phone.channels.includes(channel);
        return {
          channel,
          isChannelAppInstall: isInstalled,
          isChannelSupport: isInstalled,
          isSupportLogin: isInstalled,
        };
      }),
    async login({ channel }) {
      if (phone.cancelling) throw Object.assign(new Error('cancelled'), { code: CANCELLED });
      return { accessToken: `${channel}-token`, openId: `${channel}-user`, code: `${channel}-code` };
    },
  };
}

const social = nativeModuleOrFailure('RNSocialLoginModule', createStandIn);

/** Login through social apps. */
export const LoginHandler = {
  /** Returns which social apps are installed and support a login. */
  getChannelInfo: () => social.getChannelInfo(),
  /** Opens the social app. Resolves with undefined if the user cancels. */
  async login(request: { channel: LoginChannel }): Promise<SocialAuthorisation | undefined> {
    try {
      return await social.login(request);
    } catch (failure) {
      if ((failure as { code?: string }).code === CANCELLED) return undefined;
      throw failure;
    }
  },
};
