import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { Stepper, type StepperProps } from './stepper';

const onChange = jest.fn();
const show = (props: StepperProps) => render(<Stepper onChange={onChange} {...props} />);
const more = () => userEvent.press(screen.getByRole('button', { name: '增加' }));
const less = () => userEvent.press(screen.getByRole('button', { name: '减少' }));
const reports = () => onChange.mock.calls.map(([value]) => value);

beforeEach(() => onChange.mockReset());

test.each<[string, StepperProps, unknown[]]>([
  ['moves by exact steps', { defaultValue: 0.2, step: 0.1 }, [0.3, 0.2]],
  ['stops before a bound that is less than a step away', { defaultValue: 98, step: 5 }, [93]],
  ['begins within its bounds', { value: 150, max: 100 }, [99]],
  ['asks its owner for the next number', { addValue: value => value + 7, subValue: () => undefined }, [7, 6]],
  ['doesn’t change while disabled', { defaultValue: 5, disabled: true }, []],
])('%s: more, then less', async (_, props, expected) => {
  show(props);
  await more();
  await less();
  expect(reports()).toEqual(expected);
});

test.each([
  ['150', 100],
  ['', 1],
  ['-', 1],
  ['1.2.3', 1],
  ['abc12', 12],
  ['2.567', 2.56],
])('typed "%s" becomes %d on blur', (text, number) => {
  show({ canInput: true, min: 1, value: 5 });
  const input = screen.getByDisplayValue('5');
  fireEvent.changeText(input, text);
  expect(onChange).not.toHaveBeenCalled();
  fireEvent(input, 'blur');
  expect(reports()).toEqual([number]);
  screen.getByDisplayValue(String(number));
});

test.each([
  ['-', 2],
  ['1.2.3', 2],
  ['7', 8],
])('a press on plus starts from the typed "%s"', async (text, number) => {
  show({ canInput: true, min: 1, value: 5 });
  fireEvent.changeText(screen.getByDisplayValue('5'), text);
  await more();
  expect(reports()).toEqual([number]);
});

test('discards a number that the parent rejects, but keeps the text while the user types', async () => {
  const draw = () => <Stepper canInput value={5} onChange={onChange} />;
  render(draw());
  await more();
  fireEvent.changeText(screen.getByDisplayValue('6'), '12');
  screen.rerender(draw());
  fireEvent(screen.getByDisplayValue('12'), 'blur');
  screen.rerender(draw());
  screen.getByDisplayValue('5');
  expect(reports()).toEqual([6, 12]);
});

test('truncates decimals, also with `eager`', () => {
  show({ canInput: true, eager: true, decimalPlaces: 0, max: 20 });
  const input = screen.getByDisplayValue('0');
  for (const key of '12.7') fireEvent.changeText(input, input.props.value + key);
  fireEvent(input, 'blur');
  screen.getByDisplayValue('12');
  expect(reports().at(-1)).toBe(12);
});

test('screen readers can read and change the number', () => {
  show({ defaultValue: 2 });
  const spinner = screen.getByRole('adjustable');
  fireEvent(spinner, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  expect(spinner).toHaveAccessibilityValue({ text: '3' });
});
