/*
 * Turns a page's share request into a call of `ShareHandler` or into a sheet. `openSharePanel`
 * stores the request as state, and `sheet` is the element made from it, which the caller has to
 * render. The sheet's result goes back to the page through the callback stored with the request.
 */
import { useState } from 'react';
import { CommonModal } from '@/app/shell/common-modal';
import { useEnv } from '@/app/shell/contexts';
import { oneOf, text } from '@/app/shell/route-params';
import { SharePanel } from '@/components/share/share-panel';
import { useIntl } from '@/i18n/intl';
import { type ShareContent, ShareHandler } from '@/platform/social-sharing';
import type { MethodArgs } from './bridge';

/** Reads the content that a page shares. Its address defaults to `site`. */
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
  /**
   * The page's callback, called long after `openSharePanel` has returned. It gets null instead of
   * false.
   */
  sendResult: MethodArgs['appendHandler'];
  isOpen: boolean;
}

/** Lets a page share content: directly, or through a sheet where the user selects the channel. */
export function useSharing() {
  const { formatMessage } = useIntl();
  const { url } = useEnv();
  // The sheet still needs the request while it closes.
  const [request, setRequest] = useState<Request>();
  // Keeps the content and the callback, because selecting a channel closes the sheet before the
  // result arrives.
  const close = () => setRequest(last => last && { ...last, isOpen: false });

  return {
    // The page learns no outcome this way, as the code is only logged.
    share(args: MethodArgs) {
      ShareHandler.share(contentOf(args, url)).then(code => console.log('A page shared', code));
    },
    openSharePanel(args: MethodArgs) {
      // A second call must not replace the request that the user is looking at.
      if (request?.isOpen) return undefined;
      setRequest({ content: contentOf(args, url), sendResult: args.appendHandler, isOpen: true });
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
          onShareResult={success => request.sendResult?.(success || null)}
        />
      </CommonModal>
    ) : null,
  };
}
