import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { createFrameHistory, sameOriginWindow } from './frame-history';
import { PAUSE_VIDEOS, useVideoPause } from './pause-videos';
import { usePersistFn } from './use-persist-fn';
import type { WebViewProps } from './web-view';

/** Allows everything except navigating the top window. */
const SANDBOX =
  'allow-scripts allow-same-origin allow-forms allow-modals allow-downloads allow-popups allow-popups-to-escape-sandbox';

/** Adds the `ReactNativeWebView.postMessage` that phones provide. */
const CHANNEL = `window.ReactNativeWebView ??= {
  postMessage: text => parent.postMessage(text, ${JSON.stringify(window.location.origin)}),
};`;

function runIn(page: Window, code: string) {
  const element = page.document.createElement('script');
  element.textContent = code;
  page.document.documentElement.append(element);
  element.remove();
}

/** Storage key of the visible page, by the app's history entry, to restore it after a reload. */
const getStorageKey = () => `web page ${window.navigation?.currentEntry?.key}`;

/** Returns the page to restore after a reload of the app, in a view that started with `first`. */
export function pageBeforeReload(first?: string): string | undefined {
  const [stored, shown] = JSON.parse(sessionStorage.getItem(getStorageKey()) ?? '[]');
  return !first || first === stored ? shown : undefined;
}

/** Shows web pages in a frame. The app can only access pages of its own origin. */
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
  const storageKey = useRef('');
  useEffect(() => () => sessionStorage.removeItem(storageKey.current), []);

  function reportPage() {
    const { shown } = history;
    storageKey.current ||= getStorageKey();
    if (shown.url) sessionStorage.setItem(storageKey.current, JSON.stringify([url, shown.url]));
    onNavigate?.(shown);
  }

  function run(code: string) {
    const page = sameOriginWindow(frame.current);
    if (page) runIn(page, code);
  }
  useImperativeHandle(ref, () => ({
    goBack() {
      history.goBack();
      reportPage();
    },
    reload: history.reload,
    run,
  }));
  useVideoPause(() => run(PAUSE_VIDEOS));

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
      history.follow(page, { mayOpen, onChange: reportPage });
      page.addEventListener('pagehide', () => onLoadStart?.());
      Object.defineProperty(page.navigator, 'userAgent', { value: userAgent, configurable: true });
      runIn(page, CHANNEL + (script ?? ''));
    }
    reportPage();
  }

  return (
    <iframe
      ref={frame}
      title={url}
      src={first}
      sandbox={SANDBOX}
      // The camera isn't allowed: other sites could use it with the app's permission.
      allow="fullscreen; autoplay; clipboard-write"
      onLoad={loaded}
      style={{ flex: 1, width: '100%', minHeight: 0, border: 0, ...(StyleSheet.flatten(style) as object) }}
    />
  );
}
