import { fireEvent, render, screen } from '@testing-library/react-native';
import { Portal } from '../portal/portal';
import { Provider } from '../provider/provider';
import { VideoViewer } from './video-viewer';

const data = [
  { type: 'image', url: 'https://app.korvana.test/1.png', describeContent: '机场' },
  { type: 'video', url: 'https://app.korvana.test/2.mp4', describeContent: '起飞' },
  { type: 'video' },
];

test('only plays the current video', () => {
  render(
    <Provider>
      <Portal.Host>
        <VideoViewer data={data} index={1} />
      </Portal.Host>
    </Provider>,
  );
  const playing = () => screen.getAllByTestId('video').map(video => video.props.player.playing);
  expect(playing()).toEqual([true, false]);
  screen.getByText('起飞');
  screen.getByText('2 / 3');

  fireEvent(screen.getAllByTestId('video')[0] as never, 'momentumScrollEnd', {
    nativeEvent: { contentOffset: { x: 1500, y: 0 } },
  });
  expect(playing()).toEqual([false, true]);
  screen.getByText('3 / 3');
  expect(screen.queryByText('起飞')).toBeNull();
});
