/*
 * Renders the view and inspects the props and identity of its inner `WebView`: how it recovers
 * from a foreign page, and how it rewrites addresses in the HTML.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { HtmlView } from './html-view';

test('shows the text again if Android has opened a link in its place', () => {
  render(<HtmlView html="<a href='https://other.test/'>…</a>" onLink={() => {}} />);
  const view = () => screen.UNSAFE_getByType('WebView' as never);
  const first = view();
  // The document's own load must not restart the view.
  fireEvent(first, 'loadStart', { nativeEvent: { url: 'about:blank' } });
  expect(view()).toBe(first);
  // A web address raises the restart count, which is the view's `key`, so React mounts a new
  // instance.
  fireEvent(first, 'loadStart', { nativeEvent: { url: 'https://other.test/' } });
  expect(view()).not.toBe(first);
});

/** Returns the HTML that the web view gets. */
function load(given: string): string {
  render(<HtmlView html={given} onLink={() => {}} />);
  return screen.UNSAFE_getByType('WebView' as never).props.source.html;
}

test('loads pictures whose addresses have no scheme', () => {
  const html = load("<img alt='//' src='//cdn.korvana.com/1.jpg'>");
  // The `alt` text stays, since only `src`, `href` and `poster` are rewritten.
  expect(html).toBe("<img alt='//' src='https://cdn.korvana.com/1.jpg'>");
});

test('loads pictures over https in a release, which blocks plain http', () => {
  const build = globalThis as { __DEV__?: boolean };
  build.__DEV__ = false;
  const html = load('<a href="http://old.test"><img src="http://old.test/1.jpg"></a>');
  // Restored before the check, so that a failure can't affect later tests.
  build.__DEV__ = true;
  expect(html).toBe('<a href="http://old.test"><img src="https://old.test/1.jpg"></a>');
});
