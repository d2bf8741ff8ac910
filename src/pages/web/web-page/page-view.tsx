/*
 * Wraps the platform's web view and lays the loading and error states over it. Events of the web
 * view move `status` forward, and the parent's `goBack` and `reload` take it out of an error.
 * Addresses that `isForeignLogin` recognizes are refused twice: as the first page, and for each
 * later address that the web view asks about.
 */
import { useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { useEnv } from '@/app/shell/contexts';
import { LoadFailed } from '@/app/shell/load-failed';
import { isForeignLogin } from '@/app/shell/logged-in-pages';
import { PageNotFound } from '@/app/shell/page-not-found';
import { useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { useLeave } from '@/platform/navigation';
import { WebView, type WebViewHandle, type WebViewProps } from '@/platform/web-view';
import { createStyle } from '@/utils/theme';

interface PageViewProps extends Omit<WebViewProps, 'url' | 'onLoadEnd' | 'onOpenOutside' | 'style'> {
  /** Missing if the link isn't a web address. */
  url?: string;
}

/** Shows a web page, which fills its parent, with a loading and an error state. */
export function PageView({ ref, url, mayOpen, onError, ...props }: PageViewProps) {
  const leave = useLeave();
  const { formatMessage } = useIntl();
  const { url: backend } = useEnv();
  const view = useRef<WebViewHandle>(null);
  // `failed` outlasts the end of loading, since a failed load ends too. Only `goBack` and `reload`
  // leave it, by way of `retrying`, which keeps the view covered until a load ends without a new
  // error.
  const [status, setStatus] = useState<'loading' | 'shown' | 'failed' | 'retrying'>('loading');
  // Changes nothing unless the last load failed, so going back from a shown page doesn't cover it.
  const hideError = () => setStatus(last => (last === 'failed' ? 'retrying' : last));

  function goBack() {
    hideError();
    view.current?.goBack();
  }
  function reload() {
    hideError();
    view.current?.reload();
  }
  // The parent gets these functions instead of the web view's own handle, because its Back button
  // must clear an error as well.
  useImperativeHandle(ref, () => ({ goBack, reload, run: script => view.current?.run(script) }));

  // Must stay below the hooks, which React needs in the same order in each render.
  if (!url || isForeignLogin(url, backend)) return <PageNotFound />;
  return (
    <View style={styles.page}>
      <WebView
        {...props}
        ref={view}
        url={url}
        mayOpen={address => !isForeignLogin(address, backend) && mayOpen?.(address) !== false}
        onLoadEnd={() => setStatus(last => (last === 'failed' ? last : 'shown'))}
        onError={() => {
          // Set whatever the last status was, so a failed retry shows the error again.
          setStatus('failed');
          onError?.();
        }}
        onOpenOutside={() => leave()}
        downloadingMessage={formatMessage({ id: 'app.webPage.downloading', defaultMessage: '正在下载' })}
        lackPermissionToDownloadMessage={formatMessage({
          id: 'app.webPage.noFileAccess',
          defaultMessage: '请允许访问文件来下载',
        })}
        style={styles.page}
      />
      {/* Covers the web view instead of replacing it, because the view keeps the history. */}
      {status === 'failed' ? <LoadFailed onRetry={reload} style={styles.cover} /> : null}
      {status === 'retrying' ? <View style={styles.cover} /> : null}
      {status === 'loading' || status === 'retrying' ? <Loading styles={styles.loading} /> : null}
    </View>
  );
}

const styles = createStyle({
  // Many pages rely on a browser's white background.
  page: { flex: 1, backgroundColor: '$white' },
  cover: { position: 'absolute', inset: 0, backgroundColor: '$white' },
  loading: { position: 'absolute', inset: 0, justifyContent: 'center', pointerEvents: 'none' },
});
