import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { List } from '../list/list';
import { Portal } from '../portal/portal';
import { DatePicker, type DatePickerProps } from './date-picker';

const onConfirm = jest.fn();
const onChange = jest.fn();
beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2026, 0, 31, 9, 5) });
  onConfirm.mockReset();
  onChange.mockReset();
});
afterEach(() => act(() => jest.runOnlyPendingTimers()));

const element = (props: DatePickerProps) => (
  <Portal.Host>
    <DatePicker mode="date" onConfirm={onConfirm} onChange={onChange} {...props}>
      <List.Item>日期</List.Item>
    </DatePicker>
  </Portal.Host>
);
const press = (text: string) => {
  fireEvent.press(screen.getByText(text));
  act(() => jest.advanceTimersByTime(1000));
};
const wheels = () => screen.queryAllByRole('adjustable');
const shown = () => wheels().map(wheel => wheel.props.accessibilityValue.text);
const turn = (wheel: number, actionName = 'increment') =>
  fireEvent(wheels()[wheel] as never, 'accessibilityAction', { nativeEvent: { actionName } });
const trigger = () => screen.getByTestId('item-extra-extra').props.children;

test('changes the 31st in a shorter month, and restores it after cancelling', () => {
  render(element({ format: 'YYYY-MM-DD' }));
  expect(trigger()).toBe('请选择');
  press('日期');
  expect(shown()).toEqual(['2026年', '1月', '31日']);
  turn(1);
  expect(shown()).toEqual(['2026年', '2月', '28日']);
  expect(onChange).toHaveBeenLastCalledWith(new Date(2026, 1, 28));
  press('取消');
  press('日期');
  expect(shown()).toEqual(['2026年', '1月', '31日']);
  press('确定');
  expect(onConfirm.mock.calls).toEqual([[new Date(2026, 0, 31), expect.any(Function)]]);
  expect(trigger()).toBe('2026-01-31');
});

test('shows a value that is set later', () => {
  render(element({ value: new Date(2026, 1, 10) }));
  screen.rerender(element({ value: new Date(2026, 2, 31) }));
  press('日期');
  expect(shown()).toEqual(['2026年', '3月', '31日']);
  screen.rerender(element({ value: null }));
  expect(trigger()).toBe('请选择');
});

test('ignores invalid dates', () => {
  const unreadable = new Date('soon');
  render(element({ value: unreadable, minDate: unreadable, maxDate: '2030' as never }));
  expect(trigger()).toBe('请选择');
  press('日期');
  expect(shown()).toEqual(['2026年', '1月', '31日']);
});

test('only offers days between `minDate` and `maxDate`', () => {
  const bounds = { minDate: new Date(2020, 2, 15), maxDate: new Date(2021, 0, 10) };
  render(element({ ...bounds, value: new Date(2021, 0, 5) }));
  press('日期');
  turn(0, 'decrement');
  expect(shown()).toEqual(['2020年', '3月', '15日']);
  turn(2, 'decrement');
  expect(shown()).toEqual(['2020年', '3月', '15日']);
  turn(1);
  expect(shown()).toEqual(['2020年', '4月', '15日']);
});

test('a value outside the limits becomes `minDate`', () => {
  const bounds = { minDate: new Date(2020, 2, 15), maxDate: new Date(2021, 0, 10) };
  render(element({ ...bounds, value: new Date(2030, 0, 5), format: 'YYYY-MM-DD' }));
  expect(trigger()).toBe('2020-03-15');
  press('日期');
  expect(shown()).toEqual(['2020年', '3月', '15日']);
});

test.each<[DatePickerProps, string, Date]>([
  [{ mode: 'year' }, '2026年', new Date(2026, 0, 1)],
  [{ mode: 'month' }, '2026年: 1月', new Date(2026, 0, 1)],
  [{ mode: 'time' }, '9时: 5分', new Date(2026, 0, 31, 9, 5)],
  [{ mode: undefined }, '2026年: 1月: 31日: 9时: 5分', new Date(2026, 0, 31, 9, 5)],
  [{ isLocaleText: false }, '2026: 1: 31', new Date(2026, 0, 31)],
  [
    {
      mode: 'datetime',
      format: ({ months, days, minutes, seconds }) => `${months}/${days} ${minutes}.${seconds}`,
    },
    '01/31 05.00',
    new Date(2026, 0, 31, 9, 5),
  ],
])('%j shows "%s"', (props, text, date) => {
  render(element(props));
  press('日期');
  press('确定');
  expect(onConfirm).toHaveBeenCalledWith(date, expect.any(Function));
  expect(trigger()).toBe(text);
});
