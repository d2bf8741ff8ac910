import { useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { useEnv } from '@/app/shell/contexts';
import { LoadFailed } from '@/app/shell/load-failed';
import { isForeignLogin } from '@/app/shell/logged-in-pages';
import { PageNotFound } from '@/app/shell/page-not-found';
import { Loading } from '@/kit/loading/loading';
import { useLeave } from '@/platform/navigation';
import { WebView, type WebViewHandle, type WebViewProps } from '@/platform/web-view';
import { createStyle } from '@/utils/theme';

interface PageViewProps extends Omit<WebViewProps, 'url' | 'onLoadEnd' | 'onOpenOutside' | 'style'> {
  /** None for a link that leads to no web page. */
  url?: string;
}

/** A web page that fills its parent, with what shows until it has loaded and when it can't be reached. */
export function PageView({ ref, url, mayOpen, onError, ...props }: PageViewProps) {
  const leave = useLeave();
  const { url: backend } = useEnv();
  const view = useRef<WebViewHandle>(null);
  const [status, setStatus] = useState<'loading' | 'shown' | 'failed' | 'retrying'>('loading');
  const leaveFailure = () => setStatus(last => (last === 'failed' ? 'retrying' : last));

  function goBack() {
    leaveFailure();
    view.current?.goBack();
  }
  function reload() {
    leaveFailure();
    view.current?.reload();
  }
  useImperativeHandle(ref, () => ({ goBack, reload, run: script => view.current?.run(script) }));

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
          setStatus('failed');
          onError?.();
        }}
        onOpenOutside={() => leave()}
        style={styles.page}
      />
      {/* It covers the view, which keeps its history beneath. */}
      {status === 'failed' ? <LoadFailed onRetry={reload} style={styles.cover} /> : null}
      {status === 'retrying' ? <View style={styles.cover} /> : null}
      {status === 'loading' || status === 'retrying' ? <Loading styles={styles.loading} /> : null}
    </View>
  );
}

const styles = createStyle({
  // Many pages count on the white ground of a browser.
  page: { flex: 1, backgroundColor: '$white' },
  cover: { position: 'absolute', inset: 0, backgroundColor: '$white' },
  loading: { position: 'absolute', inset: 0, justifyContent: 'center', pointerEvents: 'none' },
});
