import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { createFrameHistory, sameOriginWindow } from './frame-history';
import { usePersistFn } from './use-persist-fn';
import type { WebViewProps } from './web-view';

/** What pages may do: all but lead the whole window away from the app. */
const SANDBOX =
  'allow-scripts allow-same-origin allow-forms allow-modals allow-downloads allow-popups allow-popups-to-escape-sandbox';

/** By this pages post their messages; on the phone the web view brings it along. */
const CHANNEL = `window.ReactNativeWebView ??= {
  postMessage: text => parent.postMessage(text, ${JSON.stringify(window.location.origin)}),
};`;

// Pages of other sites do get into the browser's history. People who go back in the app mean its own screens.
if (window.navigation) {
  window.history.go = (delta = 0) => {
    const index = (window.navigation.currentEntry?.index ?? 0) + delta;
    const screen = window.navigation.entries()[index];
    if (screen) window.navigation.traverseTo(screen.key);
  };
}

function runIn(page: Window, code: string) {
  const element = page.document.createElement('script');
  element.textContent = code;
  page.document.documentElement.append(element);
  element.remove();
}

/** The app's place in the browser's history, with which the page in sight is kept for a reload. */
const keyOfPlace = () => `web page ${window.navigation?.currentEntry?.key}`;

/** The page that a reload of the app has interrupted, in a view that began with `first`. */
export function pageBeforeReload(first?: string): string | undefined {
  const [begun, shown] = JSON.parse(sessionStorage.getItem(keyOfPlace()) ?? '[]');
  return !first || first === begun ? shown : undefined;
}

/** Shows web pages in a frame. A browser lets the app see and steer only those of its own origin. */
export function WebView({
  ref,
  url,
  userAgent,
  script,
  mayOpen = () => true,
  onMessage,
  onNavigate,
  onLoadStart,
  onLoadEnd,
  style,
}: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [first] = useState(() => pageBeforeReload(url) ?? url);
  const [history] = useState(() => createFrameHistory(first, frame));
  const place = useRef('');
  useEffect(() => () => sessionStorage.removeItem(place.current), []);

  function tell() {
    const { shown } = history;
    place.current ||= keyOfPlace();
    if (shown.url) sessionStorage.setItem(place.current, JSON.stringify([url, shown.url]));
    onNavigate?.(shown);
  }

  useImperativeHandle(ref, () => ({
    goBack() {
      history.goBack();
      tell();
    },
    reload: history.reload,
    run(code) {
      const page = sameOriginWindow(frame.current);
      if (page) runIn(page, code);
    },
  }));

  const receive = usePersistFn(({ source, data, origin }: MessageEvent) => {
    if (source !== frame.current?.contentWindow || typeof data !== 'string') return;
    onMessage?.({ text: data, sender: origin, shown: origin });
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  function loaded() {
    onLoadEnd?.();
    history.onLoad();
    const page = sameOriginWindow(frame.current);
    if (page) {
      history.follow(page, { mayOpen, onChange: tell });
      page.addEventListener('pagehide', () => onLoadStart?.());
      Object.defineProperty(page.navigator, 'userAgent', { value: userAgent, configurable: true });
      runIn(page, CHANNEL + (script ?? ''));
    }
    tell();
  }

  return (
    <iframe
      ref={frame}
      title={url}
      src={first}
      sandbox={SANDBOX}
      // Not the camera: other web sites would use it on the permission that the user gave the app.
      allow="fullscreen; autoplay; clipboard-write"
      onLoad={loaded}
      style={{ flex: 1, width: '100%', minHeight: 0, border: 0, ...(StyleSheet.flatten(style) as object) }}
    />
  );
}
