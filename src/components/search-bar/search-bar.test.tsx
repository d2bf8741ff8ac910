/*
 * Drives `SearchBar` through user events and checks which callbacks run, in which order, and what
 * the field shows afterwards. Each test renders its own bar and finds the field by its role, so
 * the role `searchbox` is part of what is tested.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { SearchBar } from './search-bar';

const field = () => screen.getByRole('searchbox');

test('calls onChange and onSubmit with the text, and only onClear when cleared', () => {
  const received: string[] = [];
  // All three callbacks write to one list, which makes their order visible. A call without text is
  // recorded as the bare name, because `trim` removes the trailing space.
  const record = (name: string) => (text?: string) => received.push(`${name} ${text ?? ''}`.trim());
  render(
    <SearchBar
      placeholder="商品名称"
      onChange={record('change')}
      onSubmit={record('submit')}
      onClear={record('clear')}
    />,
  );
  expect(screen.queryByRole('button')).toBeNull();

  fireEvent.changeText(field(), '旅行箱');
  fireEvent(field(), 'submitEditing');
  fireEvent.press(screen.getByRole('button', { name: '清除' }));
  expect(received).toEqual(['change 旅行箱', 'submit 旅行箱', 'clear']);
  expect(field()).toHaveDisplayValue('');
});

test('the cancel button shows while the field has the focus, and clears it', () => {
  const onCancel = jest.fn();
  render(
    <SearchBar
      placeholder="商品名称"
      showCancelButton
      cancelText="取消"
      defaultValue="茶"
      onCancel={onCancel}
    />,
  );
  expect(screen.queryByText('取消')).toBeNull();
  fireEvent(field(), 'focus');
  fireEvent.press(screen.getByText('取消'));
  expect(onCancel).toHaveBeenCalled();
  expect(field()).toHaveDisplayValue('');
});

test('`value` can set a text, but not clear it', () => {
  render(<SearchBar placeholder="商品名称" value="茶" />);
  // An empty `value` counts as no value, so 茶 stays. The next render shows that a non-empty one
  // still replaces the text.
  screen.rerender(<SearchBar placeholder="商品名称" value="" />);
  expect(field()).toHaveDisplayValue('茶');
  screen.rerender(<SearchBar placeholder="商品名称" value="咖啡" />);
  expect(field()).toHaveDisplayValue('咖啡');
});
