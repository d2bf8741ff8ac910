import { useEffect, useState } from 'react';
import { type MessageDescriptor, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { type ShareContent, ShareHandler, type SocialChannel } from '@/platform/social-sharing';
import { cdnPath, formatImgOssPath } from '@/utils/image-address';
import type { IconName } from '../icon/icon';
import { ShareIcon } from './share-icon';

interface Channel {
  icon: IconName;
  title: MessageDescriptor;
  /** Name of the channel's app. */
  app: MessageDescriptor;
}

const wechat: MessageDescriptor = { id: 'app.share.app.wechat', defaultMessage: '微信' };

const CHANNELS = {
  wechat: { icon: 'wechat', title: { id: 'app.share.wechat', defaultMessage: '微信好友' }, app: wechat },
  wechat_circle: {
    icon: 'circle-of-friends',
    title: { id: 'app.share.moments', defaultMessage: '朋友圈' },
    app: wechat,
  },
  sina: {
    icon: 'weibo',
    title: { id: 'app.share.weibo', defaultMessage: '微博' },
    app: { id: 'app.share.app.weibo', defaultMessage: '新浪微博' },
  },
  qq: {
    icon: 'qq',
    title: { id: 'app.share.qq', defaultMessage: 'QQ好友' },
    app: { id: 'app.share.app.qq', defaultMessage: 'QQ' },
  },
} satisfies Partial<Record<SocialChannel, Channel>>;

export type PanelChannel = keyof typeof CHANNELS;

export const appOf = (channel: PanelChannel): MessageDescriptor => CHANNELS[channel].app;

/** Returns the channels that the phone supports, or undefined while loading. */
export function useChannels(wanted = Object.keys(CHANNELS) as PanelChannel[]) {
  const [available, setAvailable] = useState<SocialChannel[]>();
  useEffect(() => {
    ShareHandler.getChannels().then(setAvailable, () => setAvailable([]));
  }, []);
  return available && wanted.filter(channel => available.includes(channel));
}

/** Shares the content to a channel's app, in the format that it supports. */
export const shareTo = (channel: PanelChannel, { image, url, ...content }: Omit<ShareContent, 'channel'>) =>
  ShareHandler.share({
    ...content,
    channel,
    image: cdnPath({
      src: image?.startsWith('//') ? formatImgOssPath(image) : image,
      width: 400,
      height: 400,
      ratio: 1,
    }),
    url: channel === 'sina' ? '' : url,
  });

interface ChannelButtonProps {
  channel: PanelChannel;
  onPress: (channel: PanelChannel) => void;
}

export function ChannelButton({ channel, onPress }: ChannelButtonProps) {
  const { formatMessage } = useIntl();
  const { icon, title } = CHANNELS[channel];
  return (
    <PressArea onPress={() => onPress(channel)}>
      <ShareIcon icon={icon} title={formatMessage(title)} />
    </PressArea>
  );
}
