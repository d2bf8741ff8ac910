import { useState } from 'react';
import { CommonModal } from '@/app/shell/common-modal';
import { useEnv } from '@/app/shell/contexts';
import { oneOf, text } from '@/app/shell/route-params';
import { SharePanel } from '@/components/share/share-panel';
import { useIntl } from '@/i18n/intl';
import { type ShareContent, ShareHandler } from '@/platform/social-sharing';
import type { MethodArgs } from './bridge';

/** What a page wants to share. Without an address of its own it leads to `site`. */
const contentOf = (args: MethodArgs, site?: string): ShareContent => ({
  channel: oneOf('wechat', 'wechat_circle', 'sina', 'qq', 'qzone')(args.channel) ?? 'wechat',
  shareType: oneOf('webpage', 'image', 'miniProgram')(args.shareType) ?? 'webpage',
  title: text(args.title),
  content: text(args.content),
  image: text(args.image),
  url: text(args.url) || site,
  userName: text(args.userName),
  path: text(args.path),
});

interface Request {
  content: ShareContent;
  tellPage: MethodArgs['appendHandler'];
  isOpen: boolean;
}

/** The ways in which a page shares: at once, or on a channel that the user picks in the sheet. */
export function useSharing() {
  const { formatMessage } = useIntl();
  const { url } = useEnv();
  // The request stays while the sheet goes.
  const [request, setRequest] = useState<Request>();
  const close = () => setRequest(last => last && { ...last, isOpen: false });

  return {
    share(args: MethodArgs) {
      ShareHandler.share(contentOf(args, url)).then(code => console.log('A page shared', code));
    },
    openSharePanel(args: MethodArgs) {
      if (request?.isOpen) return undefined;
      setRequest({ content: contentOf(args, url), tellPage: args.appendHandler, isOpen: true });
      return true;
    },
    sheet: request ? (
      <CommonModal
        visible={request.isOpen}
        title={formatMessage({ id: 'member.articleCenter.share', defaultMessage: '分享至' })}
        onClose={close}
        useScrollView={false}
        style={{ height: 'auto' }}
      >
        <SharePanel
          shareContent={request.content}
          onShareItemClick={close}
          onShareResult={success => request.tellPage?.(success || null)}
        />
      </CommonModal>
    ) : null,
  };
}
