import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import { useProcessEnd } from './page-process';
import { PAUSE_VIDEOS, useVideoPause } from './pause-videos';
import { createSigner } from './signed-messages';
import { openAddress } from './system';
import { usePersistFn } from './use-persist-fn';

export interface WebViewHandle {
  /** Goes back in the view's own history. */
  goBack(): void;
  /** Reloads the current page, also after a failure. */
  reload(): void;
  /** Runs a script in the current page. In a browser this only works for pages of the app's own origin. */
  run(script: string): void;
}

export interface ShownPage {
  url: string;
  canGoBack: boolean;
  /**
   * Set for pages of other origins in a browser, whose current address is unknown. `url` is then the last address that the
   * app opened, or empty after the page has navigated itself.
   */
  isGuess?: boolean;
}

export interface PageMessage {
  text: string;
  /** Origin of the page that sent the message. */
  sender: string;
  /** Address of the current page. The sender may be another page in one of its frames. */
  shown: string;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  /** Absolute URL of the first page. Later changes are ignored: use a `key` to open another page. */
  url: string;
  userAgent?: string;
  /** A script to run in each page after it has loaded. */
  script?: string;
  /**
   * Decides whether the view may open an address. By default it may open any. Addresses that it can't show, such as phone
   * numbers and links into other apps, are opened by the phone.
   */
  mayOpen?: (url: string) => boolean;
  onMessage?: (message: PageMessage) => void;
  /** Called when the address or the view's history changes. */
  onNavigate?: (page: ShownPage) => void;
  onLoadStart?: () => void;
  onLoadEnd?: () => void;
  /** Called when the page can't be reached. */
  onError?: () => void;
  /** Called for an HTTP error, whose page is shown. Never called in a browser. */
  onHttpError?: () => void;
  /** Called when the phone opened or downloaded the address before the view could show a page. */
  onOpenOutside?: () => void;
  /** Shown when a phone starts a download. */
  downloadingMessage?: string;
  /** Shown when a phone with Android 9 or earlier can't download a file, because the user denied the permission. */
  lackPermissionToDownloadMessage?: string;
  style?: StyleProp<ViewStyle>;
}

/** Returns the page to restore after a reload of the app, which only happens in browsers. */
export const pageBeforeReload = (_first?: string): string | undefined => undefined;

/** Release builds block plain http, so the phone's browser opens such pages. */
const canShow = (address: string) =>
  (__DEV__ ? /^(https?|about|blob):/i : /^(https|about|blob):/i).test(address);

/** The parent component renders the loading and error states. */
const renderNothing = () => <></>;

/** Shows web pages, isolated from the app's code. */
export function WebView({
  ref,
  url,
  script,
  mayOpen,
  onMessage,
  onNavigate,
  onLoadStart,
  onLoadEnd,
  onError,
  onOpenOutside,
  ...props
}: WebViewProps) {
  const view = useRef<NativeWebView>(null);
  const shown = useRef('');
  const [signer] = useState(createSigner);
  const [start, setStart] = useState({ url, restarts: 0 });
  const restart = () => setStart(({ restarts }) => ({ url: shown.current || url, restarts: restarts + 1 }));
  const hasCrashed = useRef(false);
  const onProcessEnd = useProcessEnd(restart, () => {
    hasCrashed.current = true;
    onError?.();
  });
  function reload() {
    if (!hasCrashed.current) return view.current?.reload();
    hasCrashed.current = false;
    restart();
  }
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    reload,
    run: code => view.current?.injectJavaScript(code),
  }));

  useVideoPause(() => view.current?.injectJavaScript(PAUSE_VIDEOS));

  function allowsNavigation(address: string) {
    if (mayOpen?.(address) === false) return false;
    if (canShow(address)) return true;
    openAddress(address)
      .then(() => {
        if (!shown.current) onOpenOutside?.();
      })
      .catch(() => console.warn('No app opens this kind of address'));
    return false;
  }

  // The web view doesn't call `onShouldStartLoadWithRequest` for the first address.
  const isOutside = !canShow(url);
  const openFirst = usePersistFn(() => allowsNavigation(url));
  useEffect(() => {
    if (isOutside) openFirst();
  }, [isOutside]);
  if (isOutside) return null;

  return (
    <NativeWebView
      {...props}
      key={start.restarts}
      ref={view}
      source={{ uri: start.url }}
      onRenderProcessGone={() => {
        // The view loses its history. Back must leave it instead of waiting for a page.
        onNavigate?.({ url: shown.current || url, canGoBack: false });
        onProcessEnd();
      }}
      onError={onError}
      injectedJavaScript={script}
      // Allows all origins, so that `onShouldStartLoadWithRequest` is called for every address.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={request => allowsNavigation(request.url)}
      onOpenWindow={({ nativeEvent: { targetUrl } }) => {
        if (allowsNavigation(targetUrl))
          view.current?.injectJavaScript(`location.assign(${JSON.stringify(targetUrl)})`);
      }}
      // Only this event has the address of the visible page. The others also fire for pages that never loaded.
      onLoadStart={({ nativeEvent }) => {
        shown.current = nativeEvent.url;
        if (onMessage) view.current?.injectJavaScript(signer.scriptFor(nativeEvent.url));
        onLoadStart?.();
        onNavigate?.(nativeEvent);
      }}
      onLoadEnd={({ nativeEvent }) => {
        // Set by `TrustedWebViewPackage`. The phone downloads files that it can't show, such as PDFs.
        if ('isDownload' in nativeEvent && !shown.current) onOpenOutside?.();
        onLoadEnd?.();
      }}
      onMessage={
        onMessage &&
        (({ nativeEvent: { data: text, url: sender } }) => {
          // Old web views report the current page's URL instead of the sender's origin. Only an origin has no path.
          const message = /^https?:\/\/[^/]+$/.test(sender) ? { text, sender } : signer.read(text);
          if (message) onMessage({ ...message, shown: shown.current || url });
        })
      }
      // Otherwise every page could read the position once the app has the permission.
      geolocationEnabled={false}
      // Otherwise an image or frame on another site could log the app in to a foreign account.
      thirdPartyCookiesEnabled={false}
      renderLoading={renderNothing}
      renderError={renderNothing}
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      androidLayerType="hardware"
    />
  );
}
