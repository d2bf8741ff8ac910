/*
 * Checks a row with one right button, 64 wide, by sending scroll offsets to its text and watching
 * the callbacks. The row counts as open past half the width of its buttons, here 32.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, Text } from 'react-native';
import { SwipeAction } from './swipe-action';

test('calls `onOpen` and `onClose`, follows `close`, and its button works', () => {
  const scrollTo = jest.spyOn(ScrollView.prototype as never, 'scrollTo' as never);
  const [onOpen, onClose, remove] = [jest.fn(), jest.fn(), jest.fn()];
  const row = (close: boolean) => (
    <SwipeAction
      buttonWidth={64}
      right={[{ text: '删除', onPress: remove }]}
      close={close}
      onOpen={onOpen}
      onClose={onClose}
    >
      <Text>经济舱</Text>
    </SwipeAction>
  );
  const swipe = (x: number) =>
    fireEvent.scroll(screen.getByText('经济舱'), { nativeEvent: { contentOffset: { x, y: 0 } } });
  render(row(false));
  swipe(20);
  expect(onOpen).not.toHaveBeenCalled();
  // 40 is past 32 and opens the row. At 64 it is still open, so `onOpen` isn't called again.
  swipe(40);
  swipe(64);
  expect(onOpen).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByText('删除'));
  expect(remove).toHaveBeenCalledTimes(1);
  screen.rerender(row(true));
  // The prop only starts a scroll. `onClose` waits for the scroll event below.
  expect(scrollTo).toHaveBeenCalledWith({ x: 0 });
  swipe(0);
  expect(onClose).toHaveBeenCalledTimes(1);
});
