import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { HtmlViewProps } from './html-view';

/** Shows HTML from outside in a frame that runs no scripts, so that the app may look into it. */
export function HtmlView({ html, onHeight, onLink, style }: HtmlViewProps) {
  const observer = useRef<ResizeObserver>(undefined);
  useEffect(() => () => observer.current?.disconnect(), []);

  function watch(page: Document) {
    page.addEventListener('click', event => {
      const link = (event.target as Element).closest('a');
      if (!link?.href) return;
      event.preventDefault();
      // A place in this page. The link itself names one in the app's page, whose address counts in the frame too.
      if (link.getAttribute('href')?.startsWith('#')) page.location.replace(`about:srcdoc${link.hash}`);
      else onLink(link.href);
    });
    observer.current?.disconnect();
    observer.current = new ResizeObserver(() => onHeight?.(page.documentElement.offsetHeight));
    observer.current.observe(page.documentElement);
  }

  return (
    <iframe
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
