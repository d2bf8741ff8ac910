import { fireEvent, render, screen } from '@testing-library/react-native';
import { HtmlView } from './html-view';

test('shows the text again if Android has opened a link in its place', () => {
  render(<HtmlView html="<a href='https://other.test/'>…</a>" onLink={() => {}} />);
  const view = () => screen.UNSAFE_getByType('WebView' as never);
  const first = view();
  fireEvent(first, 'loadStart', { nativeEvent: { url: 'about:blank' } });
  expect(view()).toBe(first);
  fireEvent(first, 'loadStart', { nativeEvent: { url: 'https://other.test/' } });
  expect(view()).not.toBe(first);
});

test('loads pictures whose addresses have no scheme', () => {
  render(<HtmlView html="<img alt='//' src='//cdn.korvana.com/1.jpg'>" onLink={() => {}} />);
  const { html } = screen.UNSAFE_getByType('WebView' as never).props.source;
  expect(html).toBe("<img alt='//' src='https://cdn.korvana.com/1.jpg'>");
});
