import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { HtmlViewProps } from './html-view';
import { useVideoPause } from './pause-videos';

/** Renders external HTML in a frame without scripts, so that the frame can safely share the app's origin. */
export function HtmlView({ html, onHeight, onLink, style }: HtmlViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const observer = useRef<ResizeObserver>(undefined);
  useEffect(() => () => observer.current?.disconnect(), []);
  useVideoPause(() => {
    for (const media of frame.current?.contentDocument?.querySelectorAll('video, audio') ?? [])
      (media as HTMLMediaElement).pause();
  });

  function watch(page: Document) {
    page.addEventListener('click', event => {
      const link = (event.target as Element).closest('a');
      if (!link?.href) return;
      event.preventDefault();
      // An anchor within this page. `link.href` is wrong here, since it is relative to the app's URL.
      if (link.getAttribute('href')?.startsWith('#')) page.location.replace(`about:srcdoc${link.hash}`);
      else onLink(link.href);
    });
    observer.current?.disconnect();
    observer.current = new ResizeObserver(() => onHeight?.(page.documentElement.offsetHeight));
    observer.current.observe(page.documentElement);
  }

  return (
    <iframe
      ref={frame}
      title="HTML"
      srcDoc={html}
      sandbox="allow-same-origin"
      scrolling={onHeight ? 'no' : undefined}
      onLoad={({ currentTarget }) => {
        if (currentTarget.contentDocument) watch(currentTarget.contentDocument);
      }}
      style={{ width: '100%', minHeight: 0, border: 0, ...(StyleSheet.flatten(style) as object) }}
    />
  );
}
