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
