import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Portal } from '../portal/portal';
import { Provider } from '../provider/provider';
import { InputItem, type InputItemProps } from './input-item';

const show = (props: InputItemProps) => (
  <Portal.Host>
    <InputItem {...props}>票号</InputItem>
  </Portal.Host>
);
const input = () => screen.getByLabelText('票号');
const clear = () => screen.queryByRole('button', { name: '清除' });

test.each([
  ['zh-cn', '请输入'],
  ['en-us', 'Please input'],
])('the placeholder in %s', (locale, text) => {
  render(show({ placeholder: '' }), { wrapper: props => <Provider locale={locale} {...props} /> });
  screen.getByPlaceholderText(text);
});

test.each([
  [true, ['clear', '']],
  [false, ['', 'clear']],
])('inline %s: the clear button is shown while the user types', (inline, reports) => {
  const report = jest.fn();
  const props = { inline, onChange: report, onClear: () => report('clear') };
  render(show({ ...props, defaultValue: '880' }));
  expect(clear()).toBeNull();
  fireEvent(input(), 'focus');
  fireEvent.press(clear() as never);
  expect(report.mock.calls.flat()).toEqual(reports);
  expect(input().props.value).toBe('');
  expect(clear()).toBeNull();
  fireEvent.changeText(input(), '8');
  expect(clear()).not.toBeNull();
  fireEvent(input(), 'blur');
  expect(clear()).toBeNull();
});

test('each new `value` replaces the text', () => {
  render(show({ value: '880', defaultValue: '880' }));
  fireEvent.changeText(input(), '8801');
  screen.rerender(show({ value: '8801', defaultValue: '880' }));
  screen.rerender(show({ value: '880', defaultValue: '880' }));
  expect(input().props.value).toBe('880');
  screen.rerender(show({ value: 5 }));
  expect(input().props.value).toBe('880');
});

test('shows its message below the row or in a popover', () => {
  jest.useFakeTimers();
  render(show({ type: 'error', message: '请输入正确的票号' }));
  expect(screen.getByText('请输入正确的票号')).toHaveStyle({ color: '#DF3409' });
  screen.rerender(show({ popover: true, message: '票号有十三位' }));
  act(() => jest.advanceTimersByTime(500));
  expect(screen.queryByText('票号有十三位')).toBeNull();
  fireEvent.press(screen.getByLabelText('说明'));
  screen.getByText('票号有十三位');
});

test('a text area counts what is typed', () => {
  render(show({ inline: false, rows: 7, count: 500, value: '航班' }));
  screen.getByText('2/500');
  expect(input()).toHaveStyle({ height: 168 });
  screen.rerender(show({ inline: false, count: 500, value: undefined }));
  screen.getByText('0/500');
});
