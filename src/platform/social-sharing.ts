import { isIOS } from './flags';
import { nativeModuleOrFailure } from './native-module';
import { registerStandIn } from './stand-ins';

/** Chats and moments of WeChat, Weibo, chats and space of QQ. */
export type SocialChannel = 'wechat' | 'wechat_circle' | 'sina' | 'qq' | 'qzone';

export interface ShareContent {
  channel: SocialChannel;
  /** A picture, a card that opens a mini program, or a card that opens a web page. */
  shareType: 'image' | 'miniProgram' | 'webpage';
  title?: string;
  content?: string;
  /** The address of the picture, or of the card's thumbnail. */
  image?: string;
  url?: string;
  /** The mini program's id. */
  userName?: string;
  /** The page inside the mini program. */
  path?: string;
}

/** How a share ended. */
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
      /** What the same app serves too. */
      subChannel?: SocialChannel[];
      /** Told by Android. */
      isChannelAppInstall?: boolean;
      /** Told by iOS. */
      isSupportShare?: boolean;
    }[]
  >;
  /** Rejects with a `code` and a `message`, which ends in "app not install" where the app is missing. */
  share(content: ShareContent): Promise<{ success?: boolean }>;
}

/** A phone with all the apps, whose user sends whatever is shared. */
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

/** Hands something to the social apps on the phone. */
export const ShareHandler = {
  /** The channels that the phone's apps serve. */
  async getChannels(): Promise<SocialChannel[]> {
    const apps = await social.getChannelInfo();
    return apps
      .filter(app => (isIOS ? app.isSupportShare : app.isChannelAppInstall))
      .flatMap(({ channel, subChannel = [] }) => [channel, ...subChannel]);
  },

  /** Opens the channel's app with the content. Resolves when the user is back, whatever they did there. */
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
