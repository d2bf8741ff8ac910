import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { Modal } from './modal/modal';
import { Portal } from './portal/portal';
import { PressArea } from './press-area';

const paid = jest.fn();

/** Shows "支付" in the place of "提交". */
function Order() {
  const [isSubmitted, setIsSubmitted] = useState(false);
  const [name, onPress] = isSubmitted ? ['支付', paid] : ['提交', () => setIsSubmitted(true)];
  return (
    <PressArea key={name} onPress={onPress}>
      <Text>{name}</Text>
    </PressArea>
  );
}

const at = (timestamp: number, pageY = 800) => ({ nativeEvent: { timestamp, pageX: 200, pageY } });
const tap = (name: string, timestamp: number, pageY?: number) =>
  fireEvent.press(screen.getByRole('button', { name }), at(timestamp, pageY));

test.each([
  ['the second of two quick taps', 1100, 803, 0],
  ['a tap that follows later', 1400, 803, 1],
  ['a quick tap on another spot', 1100, 300, 1],
])('%s on an element that the first one brought up', (_, timestamp, pageY, times) => {
  paid.mockClear();
  render(<Order />);
  tap('提交', 1000);
  tap('支付', timestamp, pageY);
  expect(paid).toHaveBeenCalledTimes(times);
  // Later taps work, even quick ones.
  tap('支付', 5000);
  tap('支付', 5100);
  expect(paid).toHaveBeenCalledTimes(times + 2);
});

test('the second tap of a double tap doesn’t close the sheet that the first one opened', () => {
  const onClose = jest.fn();
  function Choice() {
    const [isOpen, setIsOpen] = useState(false);
    return (
      <Portal.Host>
        <PressArea onPress={() => setIsOpen(true)}>
          <Text>选择</Text>
        </PressArea>
        <Modal popup visible={isOpen} onClose={onClose} />
      </Portal.Host>
    );
  }
  render(<Choice />);
  tap('选择', 1000);
  const mask = screen.getByTestId('overlay-mask');
  fireEvent.press(mask, at(1100));
  expect(onClose).not.toHaveBeenCalled();
  fireEvent.press(mask, at(2000));
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('a double tap asks a question only once', () => {
  const ask = jest.fn(() => void Modal.alert({ title: '确定要删除吗？' }));
  render(
    <Portal.Host>
      <PressArea onPress={ask}>
        <Text>删除</Text>
      </PressArea>
    </Portal.Host>,
  );
  tap('删除', 1000);
  tap('删除', 1100);
  expect(ask).toHaveBeenCalledTimes(1);
  tap('删除', 2000);
  expect(ask).toHaveBeenCalledTimes(2);
});
