import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { Portal } from '../portal/portal';
import { Provider } from '../provider/provider';
import { ImageViewer } from './image-viewer';

const data = [
  { url: 'https://app.korvana.test/1.png', description: '外滩' },
  { url: 'https://app.korvana.test/2.png', description: <Text>天坛</Text> },
  { url: 'https://app.korvana.test/3.png', description: 3 as never },
];

async function show(props: Partial<ComponentProps<typeof ImageViewer>> = {}) {
  render(
    <Provider>
      <Portal.Host>
        <ImageViewer data={data} {...props} />
      </Portal.Host>
    </Provider>,
  );
  await screen.findByRole('adjustable');
}
const swipe = (way: number) =>
  fireGestureHandler(getByGestureTestId(`pan ${data[0]?.url}`), [
    { state: State.BEGAN, translationX: 0 },
    { state: State.ACTIVE, translationX: way / 2 },
    { state: State.ACTIVE, translationX: way },
    { state: State.END, translationX: way, velocityX: way },
  ] as never);

test('a swipe shows the next picture with its description', async () => {
  const onChange = jest.fn();
  await show({ onChange });
  screen.getByText('外滩');
  screen.getByText('1 / 3');
  swipe(-800);
  await screen.findByText('天坛');
  expect(onChange.mock.calls).toEqual([[1]]);
  expect(screen.queryByText('外滩')).toBeNull();
});

test('only closes by its close button, unless `closeOnPress` is set', async () => {
  const onClose = jest.fn();
  const tap = () => fireGestureHandler(getByGestureTestId(`tap ${data[2]?.url}`));
  await show({ onClose, index: 2, showPageNum: true });
  expect(screen.queryByText('3 / 3')).toBeNull();
  expect(screen.queryByText('3')).toBeNull();
  tap();
  expect(onClose).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button', { name: '关闭' }));
  expect(onClose).toHaveBeenCalledTimes(1);

  screen.unmount();
  await show({ onClose, index: 2, closeOnPress: true });
  tap();
  await waitFor(() => expect(onClose).toHaveBeenCalledTimes(2));
});
