/*
 * Checks that `PressArea` passes explicit values for accessibility props that are no longer given.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { PressArea } from './press-area';

test('screen readers learn that a button is enabled again and has lost its label', () => {
  const text = <Text>重新发送</Text>;
  render(
    <PressArea disabled aria-label="59秒后重新发送">
      {text}
    </PressArea>,
  );
  // Rerenders the same button without both props, as when a countdown ends.
  screen.rerender(<PressArea>{text}</PressArea>);
  // Android ignores missing values.
  const { accessibilityState, accessibilityLabel } = screen.getByRole('button').props;
  expect([accessibilityState.disabled, accessibilityLabel]).toEqual([false, '']);
});
