import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { List } from '../list/list';
import { Portal } from '../portal/portal';
import { Picker, type PickerProps } from './picker';
import { ROW } from './style';

beforeEach(() => jest.useFakeTimers());
afterEach(() => act(() => jest.runOnlyPendingTimers()));

const cards = [
  { label: '信用卡', value: 1 },
  { label: '借记卡', value: 0 },
];
const regions = [
  {
    label: '海南',
    value: 46,
    children: [
      { label: '海口', value: 4601 },
      { label: '三亚', value: 4602 },
    ],
  },
  { label: '北京', value: 11, children: [{ label: '朝阳区', value: 110105 }] },
];
const onConfirm = jest.fn();
beforeEach(() => onConfirm.mockReset());

const element = (props: PickerProps) => (
  <Portal.Host>
    <Picker onConfirm={onConfirm} {...props}>
      <List.Item extra="请选择">选择</List.Item>
    </Picker>
  </Portal.Host>
);
const settle = () => act(() => jest.advanceTimersByTime(1000));
const press = (text: string) => {
  fireEvent.press(screen.getByText(text));
  settle();
};
const wheels = () => screen.queryAllByRole('adjustable');
const shown = () => wheels().map(wheel => wheel.props.accessibilityValue.text);
/** Selects the next option through the screen reader's action. */
const turn = (wheel: number) =>
  fireEvent(wheels()[wheel] as never, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
const trigger = () => screen.getByTestId('item-extra-extra').props.children;

test('preselects the first option, and only shows a confirmed choice in the trigger', () => {
  render(element({ data: cards }));
  press('选择');
  expect(shown()).toEqual(['信用卡']);
  expect(trigger()).toBe('请选择');
  press('确定');
  expect(onConfirm).toHaveBeenLastCalledWith([1], expect.any(Function));
  expect(trigger()).toBe('信用卡');
  press('选择');
  turn(0);
  press('确定');
  expect(onConfirm).toHaveBeenLastCalledWith([0], expect.any(Function));
  expect(trigger()).toBe('借记卡');
  expect(wheels()).toEqual([]);
});

test.each<[string, PickerProps, string, string[], string]>([
  [
    'lists',
    {
      data: [
        ['1', '2'],
        ['a', 'b'],
      ],
      value: ['1', 'b'],
    },
    '1: b',
    ['2', 'b'],
    '2: b',
  ],
  ['a tree', { cascader: true, data: regions }, '请选择', ['北京', '朝阳区'], '北京, 朝阳区'],
  [
    'a tree that lacks the value',
    { cascader: true, data: regions, value: ['46'] },
    '请选择',
    ['北京', '朝阳区'],
    '北京, 朝阳区',
  ],
])('%s: turning the first wheel', (_, props, before, wheelsAfter, after) => {
  render(element(props));
  expect(trigger()).toBe(before);
  press('选择');
  turn(0);
  expect(shown()).toEqual(wheelsAfter);
  press('确定');
  expect(trigger()).toBe(after);
});

test.each([
  ['取消', () => screen.getByText('取消')],
  ['the mask', () => screen.getByTestId('overlay-mask')],
])('a press on %s discards the selection', (_, way) => {
  render(element({ data: ['经济舱', '公务舱'], maskClosable: true }));
  press('选择');
  turn(0);
  fireEvent.press(way());
  settle();
  expect(wheels()).toEqual([]);
  press('选择');
  press('确定');
  expect(onConfirm.mock.calls).toEqual([[['经济舱'], expect.any(Function)]]);
});

test('the trigger discards a choice that the parent rejects', () => {
  const value = [1];
  render(element({ data: cards, value }));
  press('选择');
  turn(0);
  press('确定');
  expect(trigger()).toBe('借记卡');
  screen.rerender(element({ data: cards, value }));
  expect(trigger()).toBe('信用卡');
});

test.each<[string, object]>([
  ['a value that is no list', { data: cards, value: '1' }],
  ['options that have not come', { data: null }],
  ['a tree with a text for branches', { data: [{ ...cards[0], children: '' }], cascader: true }],
])('ignores %s', (_, props) => {
  render(element(props as PickerProps));
  expect(trigger()).toBe('请选择');
  press('选择');
  screen.getByText('确定');
});

test('confirms the centred option of a wheel that still scrolls', () => {
  render(element({ data: ['经济舱', '公务舱', '头等舱'] }));
  press('选择');
  fireEvent.scroll(screen.getByText('经济舱'), { nativeEvent: { contentOffset: { y: 2.2 * ROW } } });
  press('确定');
  expect(onConfirm).toHaveBeenCalledWith(['头等舱'], expect.any(Function));
});

test('keeps the selection when the parent renders again with the same value', () => {
  const onChange = jest.fn();
  const again = () => element({ data: [...cards], value: [1], onChange });
  onChange.mockImplementation(() => screen.rerender(again()));
  render(again());
  press('选择');
  turn(0);
  expect(onChange).toHaveBeenCalledWith([0]);
  expect(shown()).toEqual(['借记卡']);
});

test('without `autoCloseAfterConfirm` the parent closes the sheet', () => {
  const onPress = jest.fn();
  render(
    <Portal.Host>
      <Picker data={cards} autoCloseAfterConfirm={false} onConfirm={onConfirm}>
        <List.Item onPress={onPress}>选择</List.Item>
      </Picker>
    </Portal.Host>,
  );
  press('选择');
  expect(onPress).toHaveBeenCalledTimes(1);
  press('确定');
  expect(wheels()).toHaveLength(1);
  act(() => onConfirm.mock.calls[0][1]());
  settle();
  expect(wheels()).toEqual([]);
});
