import { useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { WebViewProps } from './web-view';

/** What pages may do: all but lead the whole window away from the app. */
const SANDBOX =
  'allow-scripts allow-same-origin allow-forms allow-modals allow-downloads allow-popups allow-popups-to-escape-sandbox';

/** By this pages post their messages; on the phone the web view brings it along. */
const CHANNEL = `window.ReactNativeWebView ??= {
  postMessage: text => parent.postMessage(text, ${JSON.stringify(window.location.origin)}),
};`;

function runIn(page: Window, code: string) {
  const element = page.document.createElement('script');
  element.textContent = code;
  page.document.documentElement.append(element);
  element.remove();
}

/** Shows web pages in a frame. A browser lets the app see and steer only those of its own origin. */
export function WebView({
  ref,
  url,
  script,
  mayOpen,
  onMessage,
  onNavigate,
  onLoadStart,
  onLoadEnd,
  style,
}: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  // The frame's own history would mix with that of the app, whose screens could then not be left.
  const visited = useRef([url]);
  const ownPage = () => frame.current?.contentDocument?.defaultView;

  useImperativeHandle(ref, () => ({
    goBack() {
      visited.current.pop();
      frame.current?.contentWindow?.location.replace(visited.current.at(-1) ?? url);
    },
    run(code) {
      const page = ownPage();
      if (page) runIn(page, code);
    },
  }));

  useEffect(() => {
    const receive = ({ source, data, origin }: MessageEvent) => {
      if (source === frame.current?.contentWindow && typeof data === 'string') onMessage?.(data, origin);
    };
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, [onMessage]);

  function follow(event: NavigateEvent) {
    const address = event.destination.url;
    if (event.destination.sameDocument || !address.startsWith('http')) return;
    if (mayOpen?.(address) === false) return event.preventDefault();
    if (event.navigationType !== 'push' || event.formData) return;
    event.preventDefault();
    visited.current.push(address);
    frame.current?.contentWindow?.location.replace(address);
  }

  function loaded() {
    onLoadEnd?.();
    const page = ownPage();
    if (page) {
      visited.current.splice(-1, 1, page.location.href);
      page.navigation?.addEventListener('navigate', follow);
      page.addEventListener('pagehide', () => onLoadStart?.());
      runIn(page, CHANNEL + (script ?? ''));
    }
    onNavigate?.({ url: visited.current.at(-1) ?? url, canGoBack: visited.current.length > 1 });
  }

  return (
    <iframe
      ref={frame}
      title={url}
      src={url}
      sandbox={SANDBOX}
      // Not the camera: other web sites would use it on the permission that the user gave the app.
      allow="fullscreen; autoplay; clipboard-write"
      onLoad={loaded}
      style={{ flex: 1, width: '100%', minHeight: 0, border: 0, ...(StyleSheet.flatten(style) as object) }}
    />
  );
}
