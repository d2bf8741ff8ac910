/*
 * Opens a popover by its anchor and closes it by its content or its mask, with `closable` on and
 * off.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Portal } from '../portal/portal';
import { Popover } from './popover';

beforeEach(() => jest.useFakeTimers());
/**
 * Moves the fake clock on by a second after the press, so that timers started by opening or
 * closing have run before the next check.
 */
const press = (target: ReturnType<typeof screen.getByText>) => {
  fireEvent.press(target);
  act(() => jest.advanceTimersByTime(1000));
};
const menu = () => screen.queryByText('帮助');

test.each([true, false])(
  'closable %s: a press on an item calls it, a press outside closes the menu',
  closable => {
    const onPress = jest.fn();
    render(
      <Portal.Host>
        <Popover mask closable={closable} overlay={<Popover.Item text="帮助" onPress={onPress} />}>
          <Text>更多</Text>
        </Popover>
      </Portal.Host>,
    );
    expect(menu()).toBeNull();
    press(screen.getByText('更多'));
    press(screen.getByText('帮助'));
    expect(onPress).toHaveBeenCalledTimes(1);
    expect(Boolean(menu())).toBe(!closable);
    // The item press has already closed a closable menu, so it is opened again to have a mask to
    // press.
    if (closable) press(screen.getByText('更多'));
    press(screen.getByTestId('overlay-mask'));
    expect(menu()).toBeNull();
  },
);
