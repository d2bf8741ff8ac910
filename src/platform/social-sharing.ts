import { isIOS } from './flags';
import { nativeModuleOrFailure } from './native-module';
import { registerStandIn } from './stand-ins';

/** WeChat chats and Moments, Weibo, QQ chats and Qzone. */
export type SocialChannel = 'wechat' | 'wechat_circle' | 'sina' | 'qq' | 'qzone';

export interface ShareContent {
  channel: SocialChannel;
  /** A picture, or a card that opens a mini program or a web page. */
  shareType: 'image' | 'miniProgram' | 'webpage';
  title?: string;
  content?: string;
  /** URL of the picture or the card's thumbnail. */
  image?: string;
  url?: string;
  /** Id of the mini program. */
  userName?: string;
  /** Page of the mini program. */
  path?: string;
}

export const SocialResultCode = {
  SUCCESS: 'SUCCESS',
  APP_NOT_INSTALL: 'APP_NOT_INSTALL',
  FAILED: 'FAILED',
} as const;
export type SocialResultCode = keyof typeof SocialResultCode;

interface SocialModule {
  getChannelInfo(): Promise<
    {
      channel: SocialChannel;
      /** Other channels of the same app. */
      subChannel?: SocialChannel[];
      /** Only set on Android. */
      isChannelAppInstall?: boolean;
      /** Only set on iOS. */
      isSupportShare?: boolean;
    }[]
  >;
  /** Rejects with a `code` and a `message`. The message ends in "app not install" if the app is missing. */
  share(content: ShareContent): Promise<{ success?: boolean }>;
}

/** Simulates a phone with all social apps, whose user completes every share. */
function createStandIn(): SocialModule {
  const phone = {
    channels: ['wechat', 'wechat_circle', 'sina', 'qq', 'qzone'] as SocialChannel[],
    cancelling: false,
    shared: [] as ShareContent[],
  };
  registerStandIn('socialSharing', phone);
  return {
    getChannelInfo: async () =>
      phone.channels.map(channel => ({ channel, isChannelAppInstall: true, isSupportShare: true })),
    async share(content) {
      if (!phone.channels.includes(content.channel)) throw new Error('app not install');
      if (phone.cancelling) throw new Error('cancelled');
      phone.shared.push(content);
      return { success: true };
    },
  };
}

const social = nativeModuleOrFailure('RNSocialShareModule', createStandIn);

/** Sharing through social apps. */
export const ShareHandler = {
  /** Returns the channels of the installed apps. */
  async getChannels(): Promise<SocialChannel[]> {
    const apps = await social.getChannelInfo();
    return apps
      .filter(app => (isIOS ? app.isSupportShare : app.isChannelAppInstall))
      .flatMap(({ channel, subChannel = [] }) => [channel, ...subChannel]);
  },

  /** Opens the social app with the content. Resolves when the user returns. */
  async share(content: ShareContent): Promise<SocialResultCode> {
    try {
      const { success } = await social.share(content);
      return success ? SocialResultCode.SUCCESS : SocialResultCode.FAILED;
    } catch (failure) {
      const { message } = failure as { message?: string };
      const isMissing = message?.endsWith('app not install');
      return isMissing ? SocialResultCode.APP_NOT_INSTALL : SocialResultCode.FAILED;
    }
  },
};
