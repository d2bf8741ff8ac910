import { type Ref, useImperativeHandle, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import { openAddress } from './system';

export interface WebViewHandle {
  /** Back in the view's own history. */
  goBack(): void;
  /** Runs a script in the page that shows now. In a browser only pages of the app's own origin take one. */
  run(script: string): void;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  /** A web address, with its scheme. */
  url: string;
  userAgent?: string;
  /** Runs in each page once it has loaded. */
  script?: string;
  /**
   * Whether the view may follow this address; without it, it may follow any. Those that are no web pages
   * (telephone numbers, links into other apps) go to the phone.
   */
  mayOpen?: (url: string) => boolean;
  /** A text that a page posted, and the address of that page, or its origin alone. */
  onMessage?: (text: string, sender: string) => void;
  /** The view shows another address, or its history has changed. */
  onNavigate?: (page: { url: string; canGoBack: boolean }) => void;
  onLoadStart?: () => void;
  onLoadEnd?: () => void;
  /** The page can't be reached. */
  onError?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Shows web pages, which run apart from the app. */
export function WebView({ ref, url, script, mayOpen, onMessage, onNavigate, ...props }: WebViewProps) {
  const view = useRef<NativeWebView>(null);
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    run: code => view.current?.injectJavaScript(code),
  }));

  function follows(address: string) {
    if (mayOpen?.(address) === false) return false;
    if (/^(https?|about|blob):/i.test(address)) return true;
    openAddress(address).catch(() => console.warn('No app opens this kind of address'));
    return false;
  }

  return (
    <NativeWebView
      {...props}
      ref={view}
      source={{ uri: url }}
      injectedJavaScript={script}
      // The filter below sees every address only when this list refuses none.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={request => follows(request.url)}
      onOpenWindow={({ nativeEvent: { targetUrl } }) => {
        if (follows(targetUrl))
          view.current?.injectJavaScript(`location.assign(${JSON.stringify(targetUrl)})`);
      }}
      onMessage={onMessage && (({ nativeEvent }) => onMessage(nativeEvent.data, nativeEvent.url))}
      onNavigationStateChange={onNavigate}
      onLoadProgress={({ nativeEvent }) => onNavigate?.(nativeEvent)}
      mixedContentMode="always"
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      androidLayerType="hardware"
    />
  );
}
