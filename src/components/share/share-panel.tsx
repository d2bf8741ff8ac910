import { View } from 'react-native';
import { FormattedMessage } from '@/i18n/intl';
import { type ShareContent, SocialResultCode } from '@/platform/social-sharing';
import { createStyle } from '@/utils/theme';
import { ChannelButton, type PanelChannel, shareTo, useChannels } from './channels';

interface SharePanelProps {
  shareContent: Omit<ShareContent, 'channel'>;
  onShareItemClick?: (channel: PanelChannel) => void;
  onShareResult?: (success: boolean, code: SocialResultCode) => void;
}

/** Buttons to share content to social channels: `<SharePanel shareContent={article} />`. */
export function SharePanel({ shareContent, onShareItemClick, onShareResult }: SharePanelProps) {
  const channels = useChannels();
  async function share(channel: PanelChannel) {
    onShareItemClick?.(channel);
    const code = await shareTo(channel, shareContent);
    onShareResult?.(code === SocialResultCode.SUCCESS, code);
  }
  return (
    <View style={styles.panel}>
      {channels?.map(channel => (
        <ChannelButton key={channel} channel={channel} onPress={share} />
      ))}
      {channels?.length === 0 ? (
        <FormattedMessage id="app.share.noChannel" defaultMessage="暂无可用分享渠道" style={styles.empty} />
      ) : null}
    </View>
  );
}

const styles = createStyle({
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 112,
    paddingVertical: 16,
  },
  empty: { text: 'body', color: '$colorTextAssist' },
});
