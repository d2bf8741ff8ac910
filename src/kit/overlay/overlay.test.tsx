import { act, render, screen } from '@testing-library/react-native';
import { BackHandler, DeviceEventEmitter, Text } from 'react-native';
import { Portal } from '../portal/portal';
import { Overlay, type OverlayProps } from './overlay';

beforeEach(() => jest.useFakeTimers());

const show = (props: OverlayProps) => (
  <Portal.Host>
    <Overlay testID="layer" {...props}>
      {props.visible ? <Text>内容</Text> : null}
    </Overlay>
  </Portal.Host>
);
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
const content = () => screen.queryByText('内容');

test('what leaves is still there while its exit plays, and stays when it is called back', () => {
  render(show({ visible: false }));
  expect(content()).toBeNull();
  screen.rerender(show({ visible: true }));
  expect(content()).toBeTruthy();

  screen.rerender(show({ visible: false }));
  wait(200);
  expect(content()).toBeTruthy();
  screen.rerender(show({ visible: true }));
  wait(1000);
  expect(content()).toBeTruthy();

  screen.rerender(show({ visible: false }));
  wait(250);
  expect(content()).toBeNull();
});

test('without an animation it is gone at once', () => {
  render(show({ visible: true, animation: false }));
  screen.rerender(show({ visible: false, animation: false }));
  expect(content()).toBeNull();
});

test.each([
  ['passes', { visible: true }, false],
  ['is held while the overlay shows', { visible: true, allowGoBack: false }, true],
  ['passes a hidden overlay', { visible: false, allowGoBack: false }, false],
])('the back key %s', (_, props, held) => {
  const goBack = jest.fn(() => true);
  const navigator = BackHandler.addEventListener('hardwareBackPress', goBack);
  render(show(props));
  DeviceEventEmitter.emit('hardwareBackPress');
  expect(goBack).toHaveBeenCalledTimes(held ? 0 : 1);
  navigator.remove();
});
