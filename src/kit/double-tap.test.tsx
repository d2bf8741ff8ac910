import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { PressArea } from './press-area';

const paid = jest.fn();

/** "支付" comes up where "提交" was. */
function Order() {
  const [isSubmitted, setIsSubmitted] = useState(false);
  const [name, onPress] = isSubmitted ? ['支付', paid] : ['提交', () => setIsSubmitted(true)];
  return (
    <PressArea key={name} onPress={onPress}>
      <Text>{name}</Text>
    </PressArea>
  );
}

const tap = (name: string, timestamp: number, pageY = 800) =>
  fireEvent.press(screen.getByRole('button', { name }), { nativeEvent: { timestamp, pageX: 200, pageY } });

test.each([
  ['the second of two quick taps', 1100, 803, 0],
  ['a tap that follows later', 1400, 803, 1],
  ['a quick tap on another spot', 1100, 300, 1],
])('%s on what the first has brought up', (_, timestamp, pageY, times) => {
  paid.mockClear();
  render(<Order />);
  tap('提交', 1000);
  tap('支付', timestamp, pageY);
  expect(paid).toHaveBeenCalledTimes(times);
  // Whoever means it taps again.
  tap('支付', 5000);
  tap('支付', 5100);
  expect(paid).toHaveBeenCalledTimes(times + 2);
});
