import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Provider } from '../provider/provider';
import { Chips } from './chips';
import { paleTint } from './pale-tint';

const chip = () => screen.getByRole('checkbox', { name: '直飞' });

test('toggles itself until its parent renders again', () => {
  const onChange = jest.fn();
  const draw = (selected: boolean) => (
    <Chips selected={selected} onChange={onChange}>
      直飞
    </Chips>
  );
  render(draw(true), { wrapper: Provider });
  fireEvent.press(chip());
  expect(onChange).toHaveBeenLastCalledWith(false);
  expect(chip()).not.toBeChecked();
  screen.rerender(draw(true));
  expect(chip()).toBeChecked();
});

test('a disabled chip ignores presses', () => {
  const onChange = jest.fn();
  render(
    <Chips selected disabled onChange={onChange}>
      直飞
    </Chips>,
    { wrapper: Provider },
  );
  fireEvent.press(chip());
  expect(onChange).not.toHaveBeenCalled();
  expect(StyleSheet.flatten(chip().props.style).borderStyle).toBe('dashed');
});

test.each([
  ['#CC342C', 'hsl(3, 65%, 92%)'],
  ['#0F2063', 'hsl(228, 74%, 92%)'],
  ['rgb(20, 160, 60)', 'hsl(137, 78%, 92%)'],
  ['#888888', 'hsl(0, 0%, 100%)'],
])('the background of a selected chip for %s', (color, tint) => {
  expect(paleTint(color)).toBe(tint);
});
