import { useState } from 'react';
import { View } from 'react-native';
import { LoadFailed } from '@/app/shell/load-failed';
import { NoPage } from '@/app/shell/no-page';
import { Loading } from '@/kit/loading/loading';
import { WebView, type WebViewProps } from '@/platform/web-view';
import { createStyle } from '@/utils/theme';

interface PageViewProps extends Omit<WebViewProps, 'url' | 'onLoadEnd' | 'style'> {
  /** None for a link that leads to no web page. */
  url?: string;
}

/** A web page that fills its parent, with what shows until it has loaded and when it can't be reached. */
export function PageView({ url, onError, ...props }: PageViewProps) {
  const [status, setStatus] = useState<'loading' | 'shown' | 'failed'>('loading');
  if (!url) return <NoPage />;
  if (status === 'failed') return <LoadFailed onRetry={() => setStatus('loading')} />;
  return (
    <View style={styles.page}>
      <WebView
        {...props}
        url={url}
        onLoadEnd={() => setStatus(last => (last === 'failed' ? last : 'shown'))}
        onError={() => {
          setStatus('failed');
          onError?.();
        }}
        style={styles.page}
      />
      {status === 'loading' ? <Loading styles={styles.loading} /> : null}
    </View>
  );
}

const styles = createStyle({
  // Many pages count on the white ground of a browser.
  page: { flex: 1, backgroundColor: '$white' },
  loading: { position: 'absolute', inset: 0, justifyContent: 'center', pointerEvents: 'none' },
});
