/*
 * Checks which quantity the stepper reports after typing or a tap on the plus button. A typed text
 * is only accepted on blur, so those tests change the text first and then leave the field.
 * Comparing all calls of `onChange` also proves that each action reports just once.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Stepper } from './stepper';

const onChange = jest.fn();
beforeEach(() => onChange.mockReset());

// With a step of 3, 4 is raised to 6, while 10 would become 12 and is held at the maximum of 10.
// Surplus decimals are cut off, not rounded: 2.5678 becomes 2.567. The last case guards against
// floating-point errors, which could push an exact multiple up by a step.
test.each<[string, ComponentProps<typeof Stepper>, string, number]>([
  ['raised to a multiple of the step', { step: 3 }, '4', 6],
  ['as it is', { step: 3, needIntegerMultiplier: false }, '4', 4],
  ['within its bounds', { step: 3, max: 10 }, '10', 10],
  ['without a fraction', {}, '2.5', 2],
  ['by weight', { behindUnit: 'kg', needIntegerMultiplier: false }, '2.5678', 2.567],
  ['0.69 in steps of 0.23', { behindUnit: 'kg', step: 0.23 }, '0.69', 0.69],
])('accepts an entered quantity %s', (_, props, text, quantity) => {
  render(<Stepper canInput value={1} onChange={onChange} {...props} />);
  fireEvent.changeText(screen.getByDisplayValue('1'), text);
  fireEvent(screen.getByDisplayValue(text), 'blur');
  expect(onChange.mock.calls).toEqual([[quantity]]);
});

// The step is 1. With whole multiples, 1.25 is first raised to 2 and then increased to 3.
test.each([
  [true, 3],
  [false, 2.25],
])('increases 1.25 kg with whole multiples %s to %d', async (needIntegerMultiplier, quantity) => {
  render(
    <Stepper
      behindUnit="kg"
      value={1.25}
      needIntegerMultiplier={needIntegerMultiplier}
      onChange={onChange}
    />,
  );
  await userEvent.press(screen.getByRole('button', { name: '增加' }));
  expect(onChange.mock.calls).toEqual([[quantity]]);
});

// 150 is rounded up to 200, which is already the value. The prop doesn't change, so the field has
// to reset its text by itself.
test('replaces the entered text if rounding results in the previous quantity', () => {
  render(<Stepper canInput step={100} min={100} max={900} value={200} onChange={onChange} />);
  fireEvent.changeText(screen.getByDisplayValue('200'), '150');
  fireEvent(screen.getByDisplayValue('150'), 'blur');
  screen.getByDisplayValue('200');
});
