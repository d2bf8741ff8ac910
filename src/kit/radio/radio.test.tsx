import { render, screen, userEvent } from '@testing-library/react-native';
import { List } from '../list/list';
import { Radio } from './radio';

const press = (name: string) => userEvent.press(screen.getByText(name));
const checked = () =>
  screen
    .getAllByRole('radio')
    .filter(radio => radio.props.accessibilityState.checked)
    .map(radio => screen.getAllByRole('radio').indexOf(radio));

test('a second press doesn’t uncheck it, and each press calls `onChange`', async () => {
  const onChange = jest.fn();
  render(<Radio onChange={onChange}>是</Radio>);
  await press('是');
  await press('是');
  expect(checked()).toEqual([0]);
  expect(onChange.mock.calls).toEqual([['是'], ['是']]);
  screen.rerender(
    <Radio disabled onChange={onChange}>
      是
    </Radio>,
  );
  await press('是');
  expect(onChange).toHaveBeenCalledTimes(2);
});

test('a row follows `checked` on each render of its parent', async () => {
  const row = (paid: boolean) => (
    <List>
      <Radio.RadioItem checked={paid}>微信支付</Radio.RadioItem>
    </List>
  );
  render(row(false));
  await press('微信支付');
  expect(checked()).toEqual([0]);
  // The parent rejected the change.
  screen.rerender(row(false));
  expect(checked()).toEqual([]);
  screen.rerender(row(true));
  expect(checked()).toEqual([0]);
});

test.each([
  ['options', { options: [{ label: '企业', value: 1 }, { label: '个人', value: 0 }, '其他'] }],
  [
    'radios',
    {
      children: [
        <Radio key="1" value={1}>
          企业
        </Radio>,
        <Radio key="0" value={0}>
          个人
        </Radio>,
        <Radio key="other">其他</Radio>,
      ],
    },
  ],
])('a group of %s has one choice, which can be 0', async (_, content) => {
  const onChange = jest.fn();
  render(<Radio.Group<string | number> value={0} onChange={onChange} {...content} />);
  expect(checked()).toEqual([1]);
  await press('企业');
  expect(checked()).toEqual([0]);
  await press('个人');
  expect(checked()).toEqual([1]);
  await press('其他');
  expect(checked()).toEqual([2]);
  expect(onChange.mock.calls).toEqual([[1], [0], ['其他']]);
});
