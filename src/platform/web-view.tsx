import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import { openAddress } from './system';
import { usePersistFn } from './use-persist-fn';

export interface WebViewHandle {
  /** Back in the view's own history. */
  goBack(): void;
  /** Asks again for the page that shows, or that couldn't be reached. */
  reload(): void;
  /** Runs a script in the page that shows now. In a browser only pages of the app's own origin take one. */
  run(script: string): void;
}

export interface ShownPage {
  url: string;
  canGoBack: boolean;
  /**
   * A browser doesn't tell where pages of other sites lead: `url` is where the view was sent last, or empty when
   * the page has gone on by itself.
   */
  isGuess?: boolean;
}

export interface PageMessage {
  text: string;
  /** The origin of the page that posted it. */
  sender: string;
  /** An address of the page that shows. Another page in a frame of it may be the sender. */
  shown: string;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  /** A web address, with its scheme. */
  url: string;
  userAgent?: string;
  /** Runs in each page once it has loaded. */
  script?: string;
  /**
   * Whether the view may follow this address; without it, it may follow any. Those that it can't show (telephone
   * numbers, links into other apps) go to the phone.
   */
  mayOpen?: (url: string) => boolean;
  onMessage?: (message: PageMessage) => void;
  /** The view shows another address, or its history has changed. */
  onNavigate?: (page: ShownPage) => void;
  onLoadStart?: () => void;
  onLoadEnd?: () => void;
  /** The page can't be reached. */
  onError?: () => void;
  /** In place of the page the server has answered an error, which shows. Browsers don't tell. */
  onHttpError?: () => void;
  /** The address went to the phone before the view had anything to show. */
  onOpenOutside?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The page that a reload of the app has interrupted: only browsers reload. */
export const pageBeforeReload = (_first?: string): string | undefined => undefined;

/** A release's web view refuses plain http, as the whole app does. The phone's browser shows such pages. */
const canShow = (address: string) =>
  (__DEV__ ? /^(https?|about|blob):/i : /^(https|about|blob):/i).test(address);

/** What waits and what failed is drawn by the view's owner. */
const nothing = () => <></>;

/** Shows web pages, which run apart from the app. */
export function WebView({
  ref,
  url,
  script,
  mayOpen,
  onMessage,
  onNavigate,
  onLoadStart,
  onOpenOutside,
  ...props
}: WebViewProps) {
  const view = useRef<NativeWebView>(null);
  const shown = useRef('');
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    reload: () => view.current?.reload(),
    run: code => view.current?.injectJavaScript(code),
  }));

  function follows(address: string) {
    if (mayOpen?.(address) === false) return false;
    if (canShow(address)) return true;
    openAddress(address)
      .then(() => {
        if (!shown.current) onOpenOutside?.();
      })
      .catch(() => console.warn('No app opens this kind of address'));
    return false;
  }

  // The first address opens without a question.
  const isOutside = !canShow(url);
  const openFirst = usePersistFn(() => follows(url));
  useEffect(() => {
    if (isOutside) openFirst();
  }, [isOutside]);
  if (isOutside) return null;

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
      // The only event whose address is that of the page in sight: the others also name pages that never came.
      onLoadStart={({ nativeEvent }) => {
        shown.current = nativeEvent.url;
        onLoadStart?.();
        onNavigate?.(nativeEvent);
      }}
      onMessage={
        onMessage &&
        (({ nativeEvent: { data: text, url: sender } }) => {
          // Old web views name the page that shows, whoever posted it. Only an origin comes without a path.
          if (/^https?:\/\/[^/]+$/.test(sender)) onMessage({ text, sender, shown: shown.current || url });
        })
      }
      // Without this every page learns the exact position as soon as the app may.
      geolocationEnabled={false}
      // A picture or a frame on a page of another site would log the whole app in with its owner's token.
      thirdPartyCookiesEnabled={false}
      renderLoading={nothing}
      renderError={nothing}
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      androidLayerType="hardware"
    />
  );
}
