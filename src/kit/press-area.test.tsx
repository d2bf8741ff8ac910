import { render, screen } from '@testing-library/react-native';
import { PressArea } from './press-area';

test('screen readers learn that a button is enabled again and has lost its label', () => {
  render(<PressArea disabled aria-label="重新发送（59秒）" />);
  screen.rerender(<PressArea />);
  // Android ignores missing values.
  const { accessibilityState, accessibilityLabel } = screen.getByRole('button').props;
  expect([accessibilityState.disabled, accessibilityLabel]).toEqual([false, '']);
});
