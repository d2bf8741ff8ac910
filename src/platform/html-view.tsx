import { useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';
import { useProcessEnd } from './page-process';
import { PAUSE_VIDEOS, useVideoPause } from './pause-videos';

export interface HtmlViewProps {
  /** A complete HTML document. */
  html: string;
  /** Called with the page's height whenever it changes. Without it the page scrolls inside the view. */
  onHeight?: (height: number) => void;
  /** Called for a pressed link. The view never navigates itself. */
  onLink: (address: string) => void;
  style?: StyleProp<ViewStyle>;
}

const MEASURE = `(() => {
  const page = document.documentElement;
  if (!page || window.isMeasured) return;
  window.isMeasured = true;
  const report = () => ReactNativeWebView.postMessage(String(page.offsetHeight));
  report();
  if (window.ResizeObserver) return new ResizeObserver(report).observe(page);
  // Web views of Android 8 may lack it. There only pictures change the height.
  document.addEventListener('load', report, true);
  window.addEventListener('load', report);
})();`;

/** Adds the scheme to addresses such as "//host/path". The document has no address of its own to take it from. */
const withSchemes = (html: string) => html.replace(/\b(src|href|poster)(\s*=\s*["']?)\/\//gi, '$1$2https://');

/** Loads pictures and videos over https in release builds, which block plain http. */
const withHttps = (html: string) =>
  __DEV__ ? html : html.replace(/\b(src|poster)(\s*=\s*["']?)http:/gi, '$1$2https:');

/** Renders external HTML in a web view, isolated from the app's code. */
export function HtmlView({ html, onHeight, onLink, style }: HtmlViewProps) {
  const [restarts, setRestarts] = useState(0);
  const view = useRef<WebView>(null);
  const restart = () => setRestarts(count => count + 1);
  const onProcessEnd = useProcessEnd(restart);
  useVideoPause(() => view.current?.injectJavaScript(PAUSE_VIDEOS));
  return (
    <WebView
      ref={view}
      key={restarts}
      onRenderProcessGone={onProcessEnd}
      source={{ html: withHttps(withSchemes(html)) }}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => {
        // The document's own URL may be an empty data URL. Data URLs with content are blocked: they could contain scripts.
        if (/^(about:|data:[^,]*,$)/i.test(url)) return true;
        onLink(url);
        return false;
      }}
      onLoadStart={({ nativeEvent }) => {
        // If the app is busy, Android opens a pressed link here without waiting for the answer above.
        if (/^https?:/i.test(nativeEvent.url)) restart();
        // The second script only runs once all pictures have loaded. Until then there would be no text either.
        else if (onHeight) view.current?.injectJavaScript(MEASURE);
      }}
      injectedJavaScript={onHeight && MEASURE}
      onMessage={({ nativeEvent }) => {
        const height = Number(nativeEvent.data);
        if (height >= 0) onHeight?.(height);
      }}
      scrollEnabled={!onHeight}
      showsVerticalScrollIndicator={!onHeight}
      // Otherwise every page could read the position once the app has the permission.
      geolocationEnabled={false}
      thirdPartyCookiesEnabled={false}
      onOpenWindow={({ nativeEvent }) => onLink(nativeEvent.targetUrl)}
      mixedContentMode="always"
      style={style}
    />
  );
}
