import type { StyleProp, ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';

export interface HtmlViewProps {
  /** A whole page. */
  html: string;
  /** Tells how tall the page is, again whenever that changes. Without it the page scrolls inside the view. */
  onHeight?: (height: number) => void;
  /** The address of a link that was pressed. The view itself leads nowhere. */
  onLink: (address: string) => void;
  style?: StyleProp<ViewStyle>;
}

const MEASURE = `(() => {
  const page = document.documentElement;
  const report = () => ReactNativeWebView.postMessage(String(page.offsetHeight));
  new ResizeObserver(report).observe(page);
  report();
})();`;

/** Shows HTML from outside, apart from the app's own code. */
export function HtmlView({ html, onHeight, onLink, style }: HtmlViewProps) {
  return (
    <WebView
      source={{ html }}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => {
        // The page itself may be named by an empty data address. One that holds a page could hold scripts.
        if (/^(about:|data:[^,]*,$)/i.test(url)) return true;
        onLink(url);
        return false;
      }}
      injectedJavaScript={onHeight && MEASURE}
      onMessage={({ nativeEvent }) => {
        const height = Number(nativeEvent.data);
        if (height >= 0) onHeight?.(height);
      }}
      scrollEnabled={!onHeight}
      showsVerticalScrollIndicator={!onHeight}
      // Without this every page learns the exact position as soon as the app may.
      geolocationEnabled={false}
      thirdPartyCookiesEnabled={false}
      onOpenWindow={({ nativeEvent }) => onLink(nativeEvent.targetUrl)}
      mixedContentMode="always"
      style={style}
    />
  );
}
